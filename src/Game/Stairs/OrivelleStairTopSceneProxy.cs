using System.Collections;
using System.Runtime.CompilerServices;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// Opens the steps. All data is loaded before the screen changes; if that fails, the player stays where she is.
public static class OrivelleStairTopSceneProxy
{
    public const Reason HasNotMigrateErrorCode = Reason.StairsNotMigrated;

    static readonly PerWorld<ChangeSceneTimes> Times = new(() => new());

    public static void ChangeScene(OrivelleStairTopScene.Argument? argument = null, SceneOption option = SceneOption.None,
        [CallerFilePath] string callerFilePath = "", [CallerLineNumber] int callerLineNumber = 0, [CallerMemberName] string callerMemberName = "")
    {
        Times.Value.Begin(callerFilePath, callerLineNumber, callerMemberName);
        World.Current.Sequences.Run(Request(argument ?? new(), option));
    }

    static IEnumerator Request(OrivelleStairTopScene.Argument argument, SceneOption option)
    {
        // The cached data of an earlier visit is outdated.
        argument.apiCache = null;
        yield return Fetch(argument);
        if (argument.apiCache != null) OrivelleStairTopScene.ChangeScene(argument, option);
    }

    /// Loads new data into the argument, or tells the player why that isn't possible.
    public static IEnumerator Fetch(OrivelleStairTopScene.Argument argument)
    {
        ErrorResponse? failure = null;
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
        {
            var check = new TaskListInfo(new MainMatchMigrateCheckTask()) { OnError = Fail };
            yield return NetworkManager.I.RequestParallelAsync(check);
            yield return NetworkManager.I.RequestSerialAsync(new(new ScarecrowsTask()));
            Times.Value.Migrated(check.TaskList);
            if (check.Success) yield return FetchAll(argument, Fail);
        }
        if (failure != null) yield return OpenApiErrorDialog(failure);

        void Fail(ErrorResponse error)
        {
            failure = error;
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
        Times.Value.Fetched(tasks, pages.Sum(page => page.Chapters?.chapters.Count ?? 0));

        // In the order of the pages, regardless of which answer arrives first.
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

    static IEnumerator OpenApiErrorDialog(ErrorResponse error)
    {
        if (error.Code != HasNotMigrateErrorCode)
        {
            AudioManager.I.PlaySe(Sound.Refusal);
            yield return Tell("Error", "MatchApiError", OkCancelDialog.ButtonColor.White);
            yield break;
        }
        yield return Tell("StairHasNotMigrateTitle", "StairHasNotMigrateBody", OkCancelDialog.ButtonColor.Yellow);
        var migration = new TaskListInfo(new MainMatchMigrateTask()) { OnError = _ => { } };
        WakeLockUtil.Acquire();
        try { yield return NetworkManager.I.RequestSerialAsync(migration); }
        finally { WakeLockUtil.Release(); }
        if (!migration.Success) yield break;
        yield return Tell("StairMigrateSuccessTitle", "StairMigrateSuccessBody", OkCancelDialog.ButtonColor.Yellow);
        ChangeScene();
    }

    static Wait Tell(string title, string words, OkCancelDialog.ButtonColor color) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get(title),
        description = Localize.I.Get(words),
        okButton = new() { text = Localize.I.Get("Ok"), color = color },
        cancelButton = null,
    });

    /// Called when the steps are visible.
    public static void LogChangeSceneTime() => Times.Value.End();
}
