/*
 * Fills the panel of one battle from its master row and the contest it belongs to. Show sets the
 * title, points, item and lock for any battle, but the scores, gifts and buttons only for one that
 * is open, since a locked panel returns early. It also keeps the battle for the two button
 * handlers: one requests the ranking and opens the score board, the other goes to the battle's
 * chapter.
 */
namespace Quorvin.Scene;

/// One battle of a contest: what counts, the scores of both sides, and the school's own contribution.
public sealed class TeamContestBattleProgressDisplay : Component
{
    [Layout] readonly TeamContestProgressBar progressBar = null!;
    [Layout] readonly Text winPoint = null!, personalPoint = null!, borderPoint = null!, serialNumber = null!, battleDescription = null!,
        battleTitle = null!, lockTime = null!;
    [Layout] readonly SceneObject lockObject = null!, open = null!, giftBase = null!;
    [Layout] readonly GiftableObjectIcon targetItemIcon = null!, originGiftIcon = null!;
    [Layout] readonly Button scoreBoardButton = null!, chapterButton = null!;

    Model.TeamContestBattle? battle;

    protected override void OnCreated()
    {
        scoreBoardButton.OnOneClick(ShowRanking);
        chapterButton.OnOneClick(ToOrivelleStair);
    }

    /// <summary>
    /// Needs a battle with a master row and a root contest; TeamContestScene skips battles without
    /// a row. The index counts from 0 but is shown from 1, so index 0 becomes battle 1.
    /// </summary>
    public void Show(int index, Model.TeamContestBattle contestBattle)
    {
        battle = contestBattle;
        var (row, contest) = (contestBattle.MasterModel!, contestBattle.RootContest!);
        serialNumber.Value = Localize.I.Format("TeamContestBattleSerialFormat", index + 1);
        winPoint.Value = Localize.I.Format("TeamContestBattlePointFormatWithPt", $"{row.point:N0}");
        (battleTitle.Value, battleDescription.Value) = (row.Title, row.Description);
        (lockObject.Active, open.Active) = (!contestBattle.InHolding, contestBattle.InHolding);
        lockTime.Value = Localize.I.Format("TeamContestBattleStartDate", contestBattle.StartAt);
        targetItemIcon.Object.Active = row.TargetItem != null;
        if (row.TargetItem is { } item) targetItemIcon.SetGiftItem(item.GiftableType, item.ItemId, 0);
        if (!contestBattle.InHolding) return;
        originGiftIcon.ShowAll(row.BattleRewards.Select(reward => new GiftableReward(reward)), giftBase);
        // Until the scores are made public, only the school's own is known.
        bool ranks = contest.ProgressEnabled && row.aggregateUserCount > 0;
        progressBar.Object.Active = contest.ProgressEnabled;
        progressBar.Show(contestBattle.totalProgresses);
        personalPoint.Value = Localize.I.Format("TeamContestOwnPoint", $"{contestBattle.progress:N0}");
        borderPoint.Value = ranks ? Localize.I.Format("TeamContestBorder", row.aggregateUserCount, $"{contestBattle.ranking?.borderProgress:N0}") : "";
        scoreBoardButton.Object.Active = ranks;
        // The button also displays the school's rank. Its text is looked up among inactive objects
        // too, since the button may just have been hidden, and a rank of 0 or none shows a hyphen.
        scoreBoardButton.Object.InChildren<Text>(inactive: true)!.Value = contestBattle.ranking is { rank: > 0 and var rank }
            ? Localize.I.Format("PlayerLeagueRankFormat", rank) : "- ";
        chapterButton.Object.Active = row.Chapter != null;
        // Null means no obstacle: the contest is running and not yet aggregated. Otherwise the
        // button gets the key of the text that says it is over.
        chapterButton.OpenUnless(contest is { InHolding: true, isAggregated: false } ? null : "TeamContestOver");
    }

    void ShowRanking()
    {
        var request = new TeamContestBattleRankingTask(battle!.RootContest!.teamContestId, battle.teamContestBattleId);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () => TeamContestScoreBoardDialog.Open(new(battle, request.Scores ?? [], battle.RootContest!.RedTeamJoined)),
            OnError = EventNotice.Show,
        });
    }

    void ToOrivelleStair()
    {
        // A battle that isn't tied to a stage passes 0 for it, and one without a chapter leads
        // nowhere.
        if (battle?.MasterModel is { Chapter: { } chapter } row) StairPlaces.Open(chapter, row.Stage?.id ?? 0);
    }
}
