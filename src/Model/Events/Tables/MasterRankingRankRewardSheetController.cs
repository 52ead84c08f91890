/*
 * Finds the reward sheets of a ranking through an index by ranking id, created at the first lookup
 * and then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterRankingRankRewardSheetController : Table<RankingRankRewardSheet>
{
    RowIndex<int, RankingRankRewardSheet> Rankings => field ??= new(this, row => row.rankingId);

    public IReadOnlyList<RankingRankRewardSheet> GetByRankingId(int rankingId) => Rankings.All(rankingId);
}
