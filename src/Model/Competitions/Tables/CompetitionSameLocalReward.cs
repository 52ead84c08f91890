namespace Quorvin.Model.Master;

public class CompetitionSameLocalReward : MasterRecord
{
    public int groupId;
    public int sameLocalUserNationalRank;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class CompetitionSameLocalRewardContainer : ArrayContainer<CompetitionSameLocalReward>;
