namespace Quorvin.Model.Master;

[MasterTable("competition_rank_reward_contents")]
public class CompetitionRankRewardContent : MasterRecord
{
    public int competitionRankRewardSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
