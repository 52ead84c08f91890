/*
 * Maps the rows of ranking_rank_reward_sheets, each marking where a range of ranks begins, and
 * finds those of a ranking.
 */
namespace Quorvin.Model.Master;

[MasterTable("ranking_rank_reward_sheets")]
public class RankingRankRewardSheet : MasterRecord
{
    public int rankingId;
    public int rankingNumber; // the first rank with these rewards
}

public class MasterRankingRankRewardSheetController : Table<RankingRankRewardSheet>
{
    RowIndex<int, RankingRankRewardSheet> Rankings => field ??= new(this, row => row.rankingId);

    public IReadOnlyList<RankingRankRewardSheet> GetByRankingId(int rankingId) => Rankings.All(rankingId);
}
