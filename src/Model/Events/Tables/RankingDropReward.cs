namespace Quorvin.Model.Master;

public class RankingDropReward : MasterRecord
{
    public int groupId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public int weight;
}

public class RankingDropRewardContainer : ArrayContainer<RankingDropReward>;
