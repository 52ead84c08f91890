/*
 * Fills one banner for either a ranking or a scarecrow event. SetRanking and SetScarecrow gather
 * the values of their kind and pass them to the shared Set, which fills the texts and decides
 * where a click leads. During the session they then ask the server for the player's own result,
 * and the answer reveals the standing and the next reward. Set has to run before that request,
 * because it hides both of them.
 */
using static Quorvin.Match.MatchCommon;

namespace Quorvin.Scene;

/// The banner of an event. Before the event it opens the explanation, and while the results are counted it does nothing.
public sealed class MatchRankingCommonTopScrollItem : Component
{
    [Layout] readonly Text title = null!, period = null!, state = null!, counting = null!, amount = null!, rules = null!, standing = null!;
    [Layout] readonly SceneObject gameObjectAggregate = null!, ticket = null!, ranking = null!, scarecrow = null!, way = null!;
    [Layout] readonly GiftableObjectIcon ticketIcon = null!;
    [Layout] readonly NextEventReward nextReward = null!;

    /// <summary>
    /// Replaced at each Set; null makes a click do nothing. The button's handler is registered once
    /// and looks this up at the click, so it needn't be registered again.
    /// </summary>
    Action? transit;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => transit?.Invoke());

    public void SetRanking(Model.Master.Ranking row, MatchRankingStatus status)
    {
        uint id = (uint)row.id;
        Set(row.title, row.GameStartAt, row.GameEndAt, row.rankingTicketId, status, () => RankingTopScene.ChangeScene(id), row.contentId, isRanking: true);
        // Only a running event has a standing to fetch; in the other states the standing and the
        // next reward stay hidden, as Set left them.
        if (status == MatchRankingStatus.Session) Ask(new UserRankingTask(id), () =>
        {
            if (Player.UserRanking.Get(id) is not { } own) return;
            ShowStanding(own.ranked, own.highScoreRecords.Sum());
            nextReward.Show(RankingPointRewardElement.Data.OfRanking(row.id, own.totalScore), own.totalScore, "EventMissingPoints");
        });
    }

    public void SetScarecrow(ScarecrowStatus current, MatchRankingStatus status)
    {
        if (Master.Scarecrow.Get((int)current.id) is not { } row) return;
        Set(row.title, current.GameStartAt, current.GameEndAt, row.itemRankingTicketId, status, () => ScarecrowTopScene.ChangeScene(current.id),
            row.contentAnnouncementId, isRanking: false);
        if (status == MatchRankingStatus.Session) Ask(new ScarecrowDetailTask(current.id), () =>
        {
            // If the detail is still missing after the answer, the banner simply goes without a
            // standing.
            if (Player.ScarecrowDetail.Data is not { } own) return;
            var best = own.GetRankingOf(SharedConstants.I.scarecrow.rankingType.all);
            // Without an entry in the overall ranking both values become 0, and rank 0 makes
            // ShowStanding say that the school hasn't entered.
            ShowStanding(best?.rank ?? 0, best?.highScoreRecords.Sum() ?? 0);
            // Rewards here depend on the number of matches played, whereas a ranking's depend on
            // the total score.
            nextReward.Show(RankingPointRewardElement.Data.OfScarecrow(row.id, own.totalMatchTimes), own.totalMatchTimes, "EventMissingRounds");
        });
    }

    // The banner is visible before the server's answer.
    void Ask(ApiTask task, Action show) => NetworkManager.I.ConnectBackGround(new(task)
    {
        OnSuccess = () =>
        {
            // The answer may come after the tab was closed, when the texts to be filled no longer
            // exist.
            if (!Destroyed) show();
        },
    });

    void ShowStanding(int rank, int points)
    {
        standing.Object.Active = true;
        standing.Value = rank > 0 ? Localize.I.Format("EventStanding", rank, points) : Localize.I.Get("EventNotEntered");
    }

    void Set(string name, DateTime start, DateTime end, int ticketId, MatchRankingStatus status, Action open, int announcement, bool isRanking)
    {
        (ranking.Active, scarecrow.Active) = (isRanking, !isRanking);
        title.Value = name;
        rules.Value = Localize.I.Get(isRanking ? "RankingRules" : "ScarecrowRules");
        // Clears what an earlier event or state left behind; the server's answer shows them again.
        standing.Object.Active = nextReward.Object.Active = false;
        period.Value = Localize.I.Format("TeamContestEventDate", start, end);
        state.Value = Localize.I.Get($"RankingState{status}");
        gameObjectAggregate.Active = status == MatchRankingStatus.Aggregate;
        var round = EventRound.Nearest(isRanking ? WeeklyEvent.Ranking : WeeklyEvent.Scarecrow, TimeManager.ClientTimeStamp);
        counting.Value = Localize.I.Format("RankingCountedAt", TimeUtil.FromUnixTime(round.CountedAt));
        ticket.Active = status == MatchRankingStatus.Announce;
        ticketIcon.SetGiftItem("Item::RankingTicket", ticketId, 0);
        // Shows 0 while the player's items aren't loaded.
        amount.Value = $"{Player.Item.Data?.GetItemAmount(ItemType.RankingTicket, ticketId) ?? 0}";
        transit = status switch
        {
            MatchRankingStatus.Announce => () => MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)announcement),
            MatchRankingStatus.Session or MatchRankingStatus.Result => open,
            _ => null,
        };
        // Follows from transit, so the mark appears exactly when a click leads somewhere.
        way.Active = transit != null;
    }
}
