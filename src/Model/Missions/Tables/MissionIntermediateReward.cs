namespace Quorvin.Model.Master;

[MasterTable("mission_intermediate_rewards")]
public class MissionIntermediateReward : MasterRecord
{
    public int missionId;
    public int targetValue;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
