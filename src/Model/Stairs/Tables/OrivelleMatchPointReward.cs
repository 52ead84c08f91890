namespace Quorvin.Model.Master;

public class OrivelleMatchPointReward : MasterRecord
{
    public string title = "";
    public int youthRank;
    public int requireTotalYell;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class OrivelleMatchPointRewardContainer : ArrayContainer<OrivelleMatchPointReward>;
