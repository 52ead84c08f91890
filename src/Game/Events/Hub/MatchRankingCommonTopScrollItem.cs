using static Quorvin.Match.MatchCommon;

namespace Quorvin.Scene;

/// The banner of an event. Before the event it explains, and while the results are counted it leads nowhere.
public sealed class MatchRankingCommonTopScrollItem : Component
{
    [Layout] readonly Text title = null!, period = null!, state = null!, counting = null!, amount = null!;
    [Layout] readonly SceneObject gameObjectAggregate = null!, ticket = null!, ranking = null!, scarecrow = null!, way = null!;
    [Layout] readonly GiftableObjectIcon ticketIcon = null!;

    Action? transit;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => transit?.Invoke());

    public void SetRanking(Model.Master.Ranking row, MatchRankingStatus status) =>
        Set(row.title, row.GameStartAt, row.GameEndAt, row.rankingTicketId, status, () => RankingTopScene.ChangeScene((uint)row.id), row.contentId,
            isRanking: true);

    public void SetScarecrow(ScarecrowStatus current, MatchRankingStatus status)
    {
        if (Master.Scarecrow.Get((int)current.id) is not { } row) return;
        Set(row.title, current.GameStartAt, current.GameEndAt, row.itemRankingTicketId, status, () => ScarecrowTopScene.ChangeScene(current.id),
            row.contentAnnouncementId, isRanking: false);
    }

    void Set(string name, DateTime start, DateTime end, int ticketId, MatchRankingStatus status, Action open, int announcement, bool isRanking)
    {
        (ranking.Active, scarecrow.Active) = (isRanking, !isRanking);
        title.Value = name;
        period.Value = Localize.I.Format("TeamContestEventDate", start, end);
        state.Value = Localize.I.Get($"RankingState{status}");
        gameObjectAggregate.Active = status == MatchRankingStatus.Aggregate;
        var round = EventRound.Nearest(isRanking ? WeeklyEvent.Ranking : WeeklyEvent.Scarecrow, TimeManager.ClientTimeStamp);
        counting.Value = Localize.I.Format("RankingCountedAt", TimeUtil.FromUnixTime(round.CountedAt));
        ticket.Active = status == MatchRankingStatus.Announce;
        ticketIcon.SetGiftItem("Item::RankingTicket", ticketId, 0);
        amount.Value = $"{Player.Item.Data?.GetItemAmount(ItemType.RankingTicket, ticketId) ?? 0}";
        transit = status switch
        {
            MatchRankingStatus.Announce => () => MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)announcement),
            MatchRankingStatus.Session or MatchRankingStatus.Result => open,
            _ => null,
        };
        way.Active = transit != null;
    }
}
