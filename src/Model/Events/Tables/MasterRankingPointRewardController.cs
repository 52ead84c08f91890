/*
 * Finds the point rewards of a ranking through an index that is created at the first lookup and
 * then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterRankingPointRewardController : Table<RankingPointReward>
{
    RowIndex<int, RankingPointReward> Rankings => field ??= new(this, row => row.rankingId);

    public IReadOnlyList<RankingPointReward> GetByRankingId(int rankingId) => Rankings.All(rankingId);
}
