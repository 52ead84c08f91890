namespace Quorvin.Model.Master;

public class MissionIntermediateReward : MasterRecord
{
    public int missionId;
    public int targetValue;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MissionIntermediateRewardContainer : ArrayContainer<MissionIntermediateReward>;
