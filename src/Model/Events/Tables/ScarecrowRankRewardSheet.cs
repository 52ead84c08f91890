namespace Quorvin.Model.Master;

[MasterTable("scarecrow_rank_reward_sheets")]
public class ScarecrowRankRewardSheet : MasterRecord
{
    public int scarecrowId;
    public int rankingType;
    public int rankingNumber; // the first rank that gets it
}
