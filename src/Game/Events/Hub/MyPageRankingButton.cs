namespace Quorvin.Scene;

/// The way from home to the ranking or the scarecrow, from the first match until the result is old.
public sealed class MyPageRankingButton : Component
{
    [Layout] readonly Text label = null!;
    [Layout] readonly SceneObject balloon = null!;

    public void InitButton()
    {
        var now = TimeManager.Now;
        var (name, start, end, last, isAggregated) =
            Player.Mypage.Data?.mypage?.icon.ranking is { rankingId: not 0 } current && Master.Ranking.Get((int)current.rankingId) is { } row ? (row.title, row.GameStartAt, row.GameEndAt, row.ResultEndAt, current.isAggregated)
            : Player.Scarecrow.Current is { } scarecrow && Master.Scarecrow.Get((int)scarecrow.id) is { } straw ? (straw.title, scarecrow.GameStartAt, scarecrow.GameEndAt, DateTime.MaxValue, scarecrow.isAggregated)
            : ("", DateTime.MaxValue, DateTime.MaxValue, DateTime.MaxValue, false);
        Object.Active = start <= now && now < last;
        if (!Object.Active) return;
        label.Value = name;
        balloon.Active = now >= end && isAggregated;
    }
}
