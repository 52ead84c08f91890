/*
 * Runs the event page from loading to match or reward. SceneStart looks up the event's table row
 * and starts InitDisplay, which fetches the player's data before it wires buttons and tabs. While
 * the event runs, the challenge button leads through RequestMatch to the confirmation scene. Once
 * the ranking is final, ReceiveResultReward plays the celebration and then claims the reward. The
 * fields currentMaster and resultAnimation also tell the back key what to do.
 */
using System.Collections;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The main page of the scarecrow event: the school's scores among all schools and in the feather class, and the button for matches.
[TipsTag("match")]
[SceneManifest("ScarecrowTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ScarecrowTopScene : SceneBase<ScarecrowTopScene, ScarecrowTopScene.Argument>
{
    /// <param name="rankingType">The class whose scores are shown first: the open class, unless the last match counted in the other one.</param>
    public sealed record Argument(uint scarecrowId, int? rankingType = null);

    /// A result that couldn't be claimed opens the page only once, not on every visit home.
    static readonly PerWorld<HashSet<long>> Forced = new(() => []);

    [Layout] readonly Button ruleButton = null!, rewardListButton = null!, rankingButton = null!;
    [Layout] readonly EventHeading heading = null!;
    [Layout] readonly TabController scoreBoardTab = null!;
    [Layout] readonly RankingTopScoreBoard scoreBoard = null!;
    [Layout] readonly ScarecrowChallengeButton challengeButton = null!;
    [Layout] readonly NextEventReward nextReward = null!;

    Model.Master.Scarecrow? currentMaster;
    ChampionResultAnimation? resultAnimation;

    static ScarecrowDetail? Detail => Player.ScarecrowDetail.Data;

    public static void ChangeScene(uint scarecrowId) => ChangeScene(new Argument(scarecrowId));

    /// Opens a result that the player hasn't seen. False when there is none.
    public static bool ForceChangeScene()
    {
        // Add comes last in the chain, so an event is remembered only when its result really
        // opens. The end time serves as the key, and a second call with the same one returns
        // false.
        if (Player.Scarecrow is not { Opened: false, IsAggregated: true, Current: { } current } || !Player.ScarecrowDetail.RequireReceiveRewards()
            || !Forced.Value.Add(current.gameEndAt)) return false;
        ChangeScene(current.id);
        return true;
    }

    /// <summary>
    /// Both stay hidden until InitDisplay has data for them. If the request fails or the event is
    /// missing, they remain so.
    /// </summary>
    protected override void OnCreated() => (challengeButton.Object.Active, heading.Object.Active) = (false, false);

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null)
        {
            Log.Error("Batting practice opened without an event");
            MyPageScene.ChangeScene();
            return;
        }
        currentMaster = Master.Scarecrow.Get((int)argument.scarecrowId);
        // Without a row no coroutine starts, and currentMaster stays null, which sends the back
        // key to the previous scene.
        if (currentMaster == null) Log.Error("No table knows this batting practice");
        else Run(InitDisplay(argument, currentMaster));
    }

    IEnumerator InitDisplay(Argument argument, Model.Master.Scarecrow row)
    {
        uint id = argument.scarecrowId;
        // The result may have arrived since the last visit home.
        var request = new TaskListInfo(new ScarecrowsTask(), new ScarecrowDetailTask(id)) { OnError = EventNotice.Show };
        yield return NetworkManager.I.RequestSerialAsync(request);
        // The request's OnError has already told the player, so the page just stops here.
        if (!request.Success) yield break;
        // Checked after the request, because the reply may have replaced or removed the event. An
        // event that hasn't started yet is treated like a missing one.
        if (Player.Scarecrow.Current is not { } current || Detail is not { } detail || TimeManager.Now < current.GameStartAt)
        {
            EventNotice.Show();
            yield break;
        }
        heading.Show(current.GameEndAt);
        ruleButton.OnOneClick(() => MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)row.ruleAnnouncementId));
        rankingButton.OnOneClick(() => ScarecrowBoardScene.ChangeScene(id, SceneOption.Additive));
        rewardListButton.OnOneClick(() => ScarecrowRewardScene.ChangeScene(new(current, detail), SceneOption.Additive));
        // After the end, no match can be requested from here, and the heading, rules, rankings and
        // rewards still work.
        if (TimeManager.Now < current.GameEndAt)
        {
            challengeButton.Set(detail.ticketNum, () => Run(RequestMatch(id, row)));
            nextReward.Show(RankingPointRewardElement.Data.OfScarecrow(row.id, detail.totalMatchTimes), detail.totalMatchTimes, "EventMissingRounds");
        }
        var types = SharedConstants.I.scarecrow.rankingType;
        // Tab 0 is the open class and tab 1 the feather class. ReceiveResultReward numbers its
        // results in the same order, so both places must change together.
        scoreBoardTab.SetTabClickAction(0, () => ShowScores(types.all));
        scoreBoardTab.SetTabClickAction(1, () => ShowScores(types.feather));
        // A null rankingType isn't equal to the feather class and so selects tab 0.
        scoreBoardTab.SetTab(argument.rankingType == types.feather ? 1 : 0);
        // Loads the ranking board in advance.
        if (!current.isAggregated) NetworkManager.I.ConnectBackGround(new(new ScarecrowRankingTask(id, (uint)types.all)));
        if (TimeManager.Now < current.GameEndAt) EventGuide.TellOnce("scarecrowGuide", CommentaryPosition.Corner);
        // The celebration needs a final ranking, a reward not yet received and a rank above 0 in
        // at least one class. A player without any rank gets just the page.
        if (current.isAggregated && detail.rankRewardReceivedAt == 0 && detail.rankings.Exists(ranking => ranking.rank > 0))
            yield return ReceiveResultReward(id, detail);

        // A class in which the player has no ranking shows rank 0 and an empty list of scores.
        void ShowScores(int type) =>
            scoreBoard.SetBoardData(detail.GetRankingOf(type)?.rank ?? 0, detail.GetRankingOf(type)?.highScoreRecords ?? [], row.highRecordNumber);
    }

    // A player who leaves during the celebration sees it again.
    IEnumerator ReceiveResultReward(uint id, ScarecrowDetail detail)
    {
        var types = SharedConstants.I.scarecrow.rankingType;
        // The board is loaded first because the animation shows it. A failure is merely logged,
        // and the animation then plays with whatever board is at hand, or none.
        yield return NetworkManager.I.RequestSerialAsync(new(new ScarecrowRankingTask(id, (uint)types.all))
        {
            OnError = error => Log.Warning($"[ScarecrowTopScene] board : {error.Code}"),
        });
        // Held in the field while it plays, so that the back key presses the animation instead of
        // leaving the page.
        resultAnimation = ChampionResultAnimation.Open(this);
        List<ChampionResultAnimation.OwnResult> own = [];
        // Index pairs the classes with tabs 0 and 1. A class without a rank or without scores is
        // left out, but the other keeps its number: with a feather rank alone, the list holds one
        // result for tab 1.
        foreach (var (tab, type) in new[] { types.all, types.feather }.Index())
            if (detail.GetRankingOf(type) is { rank: > 0, highScoreRecords.Count: > 0 } ranking)
                own.Add(new(ranking.highScoreRecords.Sum(), ranking.rank, tab));
        yield return resultAnimation.Play(Player.ScarecrowRanking.Get((uint)types.all)?.RankingRecord, own);
        resultAnimation = null;
        // Claimed after the animation, so leaving early keeps the reward unclaimed. The detail is
        // fetched in the same request to bring the new state of the reward.
        yield return NetworkManager.I.RequestSerialAsync(new(new ScarecrowRewardTask(id), new ScarecrowDetailTask(id))
        {
            OnSuccess = () => RankReward.Tell(detail.rankings.Select(own => (RankReward.OfScarecrow((int)id, own.rankingType), own.rank))),
            OnError = error => Log.Warning($"[ScarecrowTopScene] reward : {error.Code}"),
        });
    }

    IEnumerator RequestMatch(uint id, Model.Master.Scarecrow row)
    {
        // The event may have closed while the page was open, so this is checked again at the press
        // of the button.
        if (Player.Scarecrow is not { Opened: true })
        {
            EventNotice.Show();
            yield break;
        }
        var request = new ScarecrowMatchTask(id);
        yield return NetworkManager.I.RequestSerialAsync(new(request) { OnError = EventNotice.Show });
        // Ends when the reply brought no match. Detail is read afresh here, so the match count and
        // rankings passed on are those known after the request.
        if (request.ScarecrowMatch is not { } match || Detail is not { } detail) yield break;
        MatchConfirmationScene.ChangeScene(new()
        {
            opponent = match.GetOpponentMatchConfirmationUser(), matchType = Match.MatchCommon.MatchType.Scarecrow, stadiumId = match.stadiumId,
            weather = match.weather,
            argScarecrow = new()
            {
                scarecrowMatch = match, scarecrowId = id, matchGradeEvaluateGroupId = (uint)row.matchGradeEvaluateGroupId, matchCount = detail.totalMatchTimes,
                rankings = detail.rankings,
            },
        });
    }

    /// <summary>
    /// Tries three cases in order: a running celebration takes the key, a page without a known
    /// event returns to the previous scene, and otherwise the way leads back, with the event hub as
    /// the fallback.
    /// </summary>
    public override void SceneBackKeyDelegate()
    {
        if (resultAnimation != null) resultAnimation.Press();
        else if (currentMaster == null) SceneManager.I.ChangePrevious();
        else SceneManager.I.GoBack(EventPlaces.OpenHub);
    }
}
