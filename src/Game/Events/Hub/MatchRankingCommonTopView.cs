/*
 * Decides which event the tab shows and in which state, then hands both to the banner. Show keeps
 * the rankings from the API cache, and Refresh derives the status from them and from the clock. A
 * current scarecrow event takes precedence over a ranking. StatusOf, BegunAt and Refresh each
 * apply that order, so a change to one must be made in the others, or the banner would show one
 * event with the state of another.
 */
using Quorvin.Scene.Stair;
using static Quorvin.Match.MatchCommon;

namespace Quorvin.Scene;

/// Rankings and scarecrow events on their tab of the steps. They take turns, so there is at most one banner.
public sealed class MatchRankingCommonTopView : Component, IModeView
{
    [Layout] readonly MatchRankingCommonTopScrollItem banner = null!;
    [Layout] readonly SceneObject nothing = null!;

    /// <summary>
    /// Null until Show; the status is then Unknown unless there is a current scarecrow event.
    /// </summary>
    Rankings? rankings;

    // An event may begin or end while the tab is open.
    protected override void OnCreated() => Watch(() => StatusOf(rankings), _ => Refresh());

    public void Show(Context context)
    {
        context.ownerScene.Header.SetTitle("RankingViewTitle");
        rankings = context.apiCache.rankingMatch;
        Refresh();
    }

    void Refresh()
    {
        var status = StatusOf(rankings);
        (banner.Object.Active, nothing.Active) = (status != MatchRankingStatus.Unknown, status == MatchRankingStatus.Unknown);
        if (status == MatchRankingStatus.Unknown) return;
        if (Player.Scarecrow.Current is { } scarecrow) banner.SetScarecrow(scarecrow, status);
        else if (RankingIn(rankings) is { } ranking) banner.SetRanking(ranking.Row, status);
    }

    /// The state that the tab shows.
    public static MatchRankingStatus StatusOf(Rankings? rankings)
    {
        // A scarecrow event has no notice or expiry date here, so the extreme dates keep it from
        // becoming Unknown: it is announced as soon as it is current.
        if (Player.Scarecrow.Current is { } scarecrow)
            return StatusAt(DateTime.MinValue, scarecrow.GameStartAt, scarecrow.GameEndAt, DateTime.MaxValue, scarecrow.isAggregated);
        return RankingIn(rankings) is var (row, isAggregated) ? StatusAt(row.NoticeStartAt, row.GameStartAt, row.GameEndAt, row.ResultEndAt, isAggregated)
            : MatchRankingStatus.Unknown;
    }

    /// Null unless the event can be played now.
    public static DateTime? BegunAt(Rankings? rankings) => StatusOf(rankings) != MatchRankingStatus.Session ? null
        : Player.Scarecrow.Current?.GameStartAt ?? RankingIn(rankings)?.Row.GameStartAt;

    /// <summary>
    /// Takes the first ranking of the list only. Null if the list is empty or the master data has
    /// no row for it.
    /// </summary>
    static (Model.Master.Ranking Row, bool IsAggregated)? RankingIn(Rankings? rankings) =>
        rankings?.rankings.FirstOrDefault() is { } first && Master.Ranking.Get((int)first.id) is { } row ? (row, first.isAggregated) : null;

    /// <summary>
    /// The cases are tried in order, and each bound belongs to the later state: with a start at
    /// 10:00 and an end at 20:00, 10:00 sharp is Session and 20:00 sharp is already Aggregate or
    /// Result.
    /// </summary>
    static MatchRankingStatus StatusAt(DateTime notice, DateTime start, DateTime end, DateTime last, bool isAggregated) => TimeManager.Now switch
    {
        var now when now < notice || now >= last => MatchRankingStatus.Unknown,
        var now when now < start => MatchRankingStatus.Announce,
        var now when now < end => MatchRankingStatus.Session,
        _ => isAggregated ? MatchRankingStatus.Result : MatchRankingStatus.Aggregate,
    };
}
