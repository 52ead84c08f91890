namespace Quorvin.Model.Master;

[MasterTable("scarecrow_rank_reward_contents")]
public class ScarecrowRankRewardContent : MasterRecord
{
    public int scarecrowRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
