using Quorvin.Scene.MyPage;
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The plate at home that leads to the ranking or the scarecrow, from the school's first match until the result expires.
public sealed class MyPageRankingButton : Component, IEndingPlate
{
    /// <param name="LastAt">The result is shown until then.</param>
    /// <param name="Waits">The school has played and hasn't seen the result yet.</param>
    readonly record struct Week(string Name, DateTime StartAt, DateTime EndAt, DateTime LastAt, bool IsCounted, bool Waits);

    [Layout] readonly Text label = null!, note = null!;
    [Layout] readonly SceneObject balloon = null!, state = null!;

    /// The end of the matches; the maximum date when they are over.
    public DateTime EndAt { get; private set; }

    static Week? RankingWeek => Player.Mypage.Data?.mypage?.icon.ranking is { rankingId: not 0 } current
        && Master.Ranking.Get((int)current.rankingId) is { } row
        ? new(row.title, row.GameStartAt, row.GameEndAt, row.ResultEndAt, current.isAggregated,
            RankingCommon.GetRankingStatus(current.rankingId) is not (RankingCommon.RankingStatusType.NoEntry
                or RankingCommon.RankingStatusType.ResultVerified))
        : null;

    static Week? ScarecrowWeek => Player.Scarecrow.Current is { } current && Master.Scarecrow.Get((int)current.id) is { } row
        ? new(row.title, current.GameStartAt, current.GameEndAt, DateTime.MaxValue, current.isAggregated, Player.ScarecrowDetail.RequireReceiveRewards())
        : null;

    static Week? Current => RankingWeek ?? ScarecrowWeek;

    /// There is a result with rewards that the player hasn't seen yet.
    public static bool ResultWaits => Current is { IsCounted: true, Waits: true } week && TimeManager.Now >= week.EndAt && TimeManager.Now < week.LastAt;

    public void InitButton()
    {
        var now = TimeManager.Now;
        Object.Active = false;
        if (Current is not { } week || now < week.StartAt || now >= week.LastAt) return;
        Object.Active = true;
        EndAt = now < week.EndAt ? week.EndAt : DateTime.MaxValue;
        label.Value = week.Name;
        state.Active = now >= week.EndAt;
        note.Object.Active = !state.Active;     // the state takes the place of the note
        note.Value = EventEnd.Until(week.EndAt);
        state.InChildren<Text>(inactive: true)!.Value = Localize.I.Get(week.IsCounted ? "RankingStateResult" : "RankingStateAggregate");
        balloon.Active = ResultWaits;
    }
}
