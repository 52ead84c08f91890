namespace Quorvin.Model.Master;

public class RankingPointReward : MasterRecord
{
    public string title = "";
    public int rankingId;
    public int requireTotalRankingPoint;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class RankingPointRewardContainer : ArrayContainer<RankingPointReward>;
