namespace Quorvin.Model.Master;

public class ScarecrowMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class ScarecrowMatchTimesRewardContainer : ArrayContainer<ScarecrowMatchTimesReward>;
