namespace Quorvin.Model.Master;

public class CompetitionMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class CompetitionMatchTimesRewardContainer : ArrayContainer<CompetitionMatchTimesReward>;
