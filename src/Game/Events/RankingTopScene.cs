/*
 * Opens the page of one ranking, loads the player's standing and shows what fits the time.
 * SceneStart sends UserRankingTask, and on success Show fills the page from the cached standing
 * and the master row. While the ranking is on, it shows the tickets and the next reward;
 * afterwards it claims the reward for the final place if that is still open. ForceChangeScene is
 * another way in, which uses the stored ranking status to open a result just once. The fields
 * currentRankingMaster and resultAnimation tell how far the page has got, and the back key depends
 * on them.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Scene.Ranking;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The page of a ranking: the school's scores, and the way to its matches.
[TipsTag("match")]
[SceneManifest("RankingTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class RankingTopScene : SceneBase<RankingTopScene, RankingTopScene.Argument>
{
    public sealed record Argument(uint rankingId);

    /// <summary>
    /// Refuse answers these codes with the event notice, and others with the general error dialog.
    /// </summary>
    static readonly List<Reason> HandlingErrorCodes = [Reason.NoEvent, Reason.NoTicket];

    [Layout] readonly Button ruleButton = null!, rewardListButton = null!, rankingButton = null!, orderCompositionButton = null!;
    [Layout] readonly EventHeading heading = null!;
    [Layout] readonly RankingTopScoreBoard scoreBoard = null!;
    [Layout] readonly RankingTopTicketBoard ticketBoard = null!;
    [Layout] readonly NextEventReward nextReward = null!;
    [Layout] readonly LiveFigure featured = null!;

    /// <summary>
    /// Null until Show has found both the standing and the master row.
    /// </summary>
    Model.Master.Ranking? currentRankingMaster;
    /// <summary>
    /// Set only while the celebration plays, so that the back key can go to it.
    /// </summary>
    ChampionResultAnimation? resultAnimation;

    public static void ChangeScene(uint rankingId) => ChangeScene(new Argument(rankingId));

    /// Opens a result that the player hasn't seen, once. False when there is none.
    public static bool ForceChangeScene()
    {
        // Asks for an aggregated result, a status of Entry, and a time from GameEndAt to
        // ResultEndAt, both included.
        if (Player.Mypage.Data?.mypage?.icon.ranking is not { isAggregated: true, rankingId: var id }
            || RankingCommon.GetRankingStatus(id) != RankingCommon.RankingStatusType.Entry
            || Master.Ranking.Get((int)id) is not { } row || TimeManager.Now < row.GameEndAt || TimeManager.Now > row.ResultEndAt) return false;
        // Changed before the page opens, so the next call fails the check for Entry and the result
        // isn't forced on the player again.
        RankingCommon.SetRankingStatus(id, RankingCommon.RankingStatusType.Transited);
        ChangeScene(id);
        return true;
    }

    /// <summary>
    /// The ticket board turns itself on in SetTicketBoard, which is called only while the ranking
    /// is on, so it stays hidden once the ranking is over.
    /// </summary>
    protected override void OnCreated() => (ticketBoard.Object.Active, heading.Object.Active) = (false, false);

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null)
        {
            Log.Error("The ranking opened without an event; back home");
            MyPageScene.ChangeScene();
            return;
        }
        uint id = argument.rankingId;
        // These two buttons need only the id and are wired at once. The rule and reward buttons
        // need the loaded data and wait for Show.
        rankingButton.OnOneClick(() => RankingBoardScene.ChangeScene(id));
        orderCompositionButton.OnOneClick(() => OrderFormationScene.ChangeScene(new() { rankingBonusId = id }));
        NetworkManager.I.Connect(new(new UserRankingTask(id)) { OnSuccess = () => Show(id), OnError = Refuse });
    }

    static void Refuse(ErrorResponse error)
    {
        if (HandlingErrorCodes.Contains(error.Code)) EventNotice.Show();
        else NetworkManager.ShowApiErrorDialog(error);
    }

    void Show(uint id)
    {
        if (Player.UserRanking.Get(id) is not { } standing || Master.Ranking.Get((int)id) is not { } row) return;
        // Set before the check for a closed ranking, so the back key leads to the event hub even
        // if only a notice appears.
        currentRankingMaster = row;
        var now = TimeManager.Now;
        // Both the first and the last moment count as open.
        bool isOn = row.GameStartAt <= now && now <= row.GameEndAt;
        // Before the start comes the plain notice, and between the end and the aggregation the one
        // for counting. An aggregated standing passes on to show the final scores.
        if (!isOn && !standing.isAggregated)
        {
            if (now > row.GameEndAt) EventNotice.ShowCounting(row.id);
            else EventNotice.Show();
            return;
        }
        heading.Show(row.GameEndAt);
        // Features the character that the first bonus row of this ranking points to. If the row or
        // the character is missing, the figure is left as it is.
        if (Master.RankingScoreBonus.FirstOrDefault(bonus => bonus.rankingId == row.id) is { } first && Master.Character.Get(first.targetId) is { } girl)
            featured.Person = PersonIds.Of(girl.characterProfileId);
        scoreBoard.SetBoardData(standing.ranked, standing.highScoreRecords, row.highRecordNumber);
        ruleButton.OnOneClick(() => MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)row.ruleId));
        // The values are read at the click, so a place updated in the standing meanwhile is passed
        // on.
        rewardListButton.OnOneClick(() => RankingRewardScene.ChangeScene(new(id, standing.totalScore, standing.highScoreRecords.Sum(), standing.ranked)));
        // Once the ranking is over, the reward is claimed only with a place other than 0, while
        // receivedAt is 0, and up to ResultEndAt.
        if (isOn)
        {
            ticketBoard.SetTicketBoard(standing, row);
            nextReward.Show(RankingPointRewardElement.Data.OfRanking(row.id, standing.totalScore), standing.totalScore, "EventMissingPoints");
            // Loads the ranking board in advance.
            NetworkManager.I.ConnectBackGround(new(new RankingRecordsTask(id)));
            EventGuide.TellOnce("rankingGuide", CommentaryPosition.Corner);
        }
        else if (standing is { ranked: not 0, receivedAt: 0 } && now <= row.ResultEndAt) Run(ReceiveResultReward(standing));
    }

    // The reward is claimed even if the celebration is interrupted.
    IEnumerator ReceiveResultReward(UserRanking standing)
    {
        // The claim comes first in the series; the board is loaded with it because the celebration
        // reads it from Player.RankingRecord.
        var request = new TaskListInfo(new RankingRewardTask(standing.rankingId), new RankingRecordsTask(standing.rankingId)) { OnError = EventNotice.Show };
        yield return NetworkManager.I.RequestSerialAsync(request);
        // After a failure nothing is marked as received, so a later visit can try again.
        if (!request.Success) yield break;
        // Both marks are set before the celebration, because leaving the page during it would skip
        // whatever follows. A receivedAt other than 0 keeps Show from claiming again.
        standing.receivedAt = (int)TimeManager.ClientTimeStamp;
        RankingCommon.SetRankingStatus(standing.rankingId, RankingCommon.RankingStatusType.ResultVerified);
        resultAnimation = ChampionResultAnimation.Open(this);
        yield return resultAnimation.Play(Player.RankingRecord.Get(standing.rankingId), [new(standing.highScoreRecords.Sum(), standing.ranked)]);
        resultAnimation = null;
        RankReward.Tell([(RankReward.OfRanking((int)standing.rankingId), standing.ranked)]);
    }

    public override void SceneBackKeyDelegate()
    {
        // A running celebration takes the key before any navigation.
        if (resultAnimation != null) resultAnimation.Press();
        else if (currentRankingMaster == null) SceneManager.I.ChangePrevious();
        else SceneManager.I.GoBack(EventPlaces.OpenHub);
    }
}
