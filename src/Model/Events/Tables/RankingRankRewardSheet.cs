namespace Quorvin.Model.Master;

[MasterTable("ranking_rank_reward_sheets")]
public class RankingRankRewardSheet : MasterRecord
{
    public int rankingId;
    public int rankingNumber; // the first rank that gets it
}
