using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The way from home to the ranking or the scarecrow, from the first match until the result is old.
public sealed class MyPageRankingButton : Component
{
    [Layout] readonly Text label = null!;
    [Layout] readonly SceneObject balloon = null!, state = null!;

    public void InitButton()
    {
        var now = TimeManager.Now;
        var (name, start, end, last, isAggregated, waits) =
            Player.Mypage.Data?.mypage?.icon.ranking is { rankingId: not 0 } current && Master.Ranking.Get((int)current.rankingId) is { } row ? (row.title, row.GameStartAt, row.GameEndAt, row.ResultEndAt, current.isAggregated,
                RankingCommon.GetRankingStatus(current.rankingId) is not (RankingCommon.RankingStatusType.NoEntry or RankingCommon.RankingStatusType.ResultVerified))
            : Player.Scarecrow.Current is { } scarecrow && Master.Scarecrow.Get((int)scarecrow.id) is { } straw ? (straw.title, scarecrow.GameStartAt, scarecrow.GameEndAt, DateTime.MaxValue, scarecrow.isAggregated, Player.ScarecrowDetail.RequireReceiveRewards())
            : ("", DateTime.MaxValue, DateTime.MaxValue, DateTime.MaxValue, false, false);
        Object.Active = start <= now && now < last;
        if (!Object.Active) return;
        label.Value = name;
        state.Active = now >= end;
        if (state.Active) state.InChildren<Text>()!.Value = Localize.I.Get(isAggregated ? "RankingStateResult" : "RankingStateAggregate");
        balloon.Active = now >= end && isAggregated && waits;
    }
}
