namespace Quorvin.Model.Master;

public class CompetitionClassReward : MasterRecord
{
    public int groupId;
    public int rewardType;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class CompetitionClassRewardContainer : ArrayContainer<CompetitionClassReward>;
