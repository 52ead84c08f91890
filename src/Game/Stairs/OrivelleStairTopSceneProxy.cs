using System.Collections;

namespace Quorvin.Scene;

/// The way to the steps. It asks the server for all that they show before the screen changes; whoever comes from a place where that
/// fails stays there.
public static class OrivelleStairTopSceneProxy
{
    public static void ChangeScene(OrivelleStairTopScene.Argument? argument = null, SceneOption option = SceneOption.None) =>
        World.Current.Sequences.Run(Request(argument ?? new(), option));

    static IEnumerator Request(OrivelleStairTopScene.Argument argument, SceneOption option)
    {
        // What an earlier visit knew is old.
        argument.apiCache = null;
        yield return Fetch(argument);
        if (argument.apiCache != null) OrivelleStairTopScene.ChangeScene(argument, option);
    }

    /// Gives the argument a new cache, or tells the player why there is none.
    public static IEnumerator Fetch(OrivelleStairTopScene.Argument argument)
    {
        bool hasFailed = false;
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
        {
            yield return NetworkManager.I.RequestSerialAsync(new(new ScarecrowsTask()));
            yield return FetchAll(argument, Fail);
        }
        if (!hasFailed) yield break;
        AudioManager.I.PlaySe(Sound.Refusal);
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("Error"),
            description = Localize.I.Get("MatchApiError"),
            okButton = new() { text = Localize.I.Get("Ok"), color = OkCancelDialog.ButtonColor.White },
            cancelButton = null,
        });

        void Fail(ErrorResponse error)
        {
            hasFailed = true;
            Log.Warning($"[OrivelleStairTopSceneProxy] {error.Code} : {error.errorMessage}");
        }
    }

    static IEnumerator FetchAll(OrivelleStairTopScene.Argument argument, Action<ErrorResponse> fail)
    {
        var pages = Enumerable.Range(1, StairChapterSeriesTask.PageDenominator).Select(page => new StairChapterSeriesTask(page)).ToList();
        var (festivals, rankings, opened) = (new StairChapterEventTask(), new RankingsTask(), new StairGetUnlockedChaptersCacheTask());
        List<ApiTask> tasks = [.. pages, festivals, new CompetitionTask(), rankings, opened];
        if (Player.Mypage.Data?.mypage?.isLeagueMatchAvailable == true && SharedConstants.I.leagueMatch.YouthRankIsEnough)
            tasks.Add(new LeagueMatchStatusTask());
        if (Player.Competition.IsValid())
            tasks.AddRange(new[] { Player.Competition.CurrentCompetition, Player.Competition.LastCompetition }
                .Where(competition => competition is { Entered: true }).Select(competition => new CurrentCompetitionTask(competition!.Id)));
        yield return NetworkManager.I.RequestParallelAsync(new(tasks) { OnSuccess = Take, OnError = fail });

        // In the order of the pages, whichever answers first.
        void Take()
        {
            var chapters = new Model.OrivelleStairs.Chapters
            {
                chapters = [.. pages.SelectMany(page => page.Chapters?.chapters ?? []), .. festivals.Chapters?.chapters ?? []],
                isSorvaneDay = pages.Exists(page => page.Chapters?.isSorvaneDay == true),
            };
            Player.ItemObtainingRoute.ExcludeLimitedChapters(chapters.chapters);
            argument.apiCache = new() { chapters = chapters, rankingMatch = rankings.Rankings, unlockedChaptersCache = [.. opened.UnlockedChapters] };
        }
    }
}
