namespace Quorvin.Model.Master;

[MasterTable("ranking_rank_reward_contents")]
public class RankingRankRewardContent : MasterRecord
{
    public int rankingRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
