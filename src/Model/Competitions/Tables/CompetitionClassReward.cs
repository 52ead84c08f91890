namespace Quorvin.Model.Master;

[MasterTable("competition_class_rewards")]
public class CompetitionClassReward : MasterRecord
{
    public int groupId;
    public int rewardType;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
