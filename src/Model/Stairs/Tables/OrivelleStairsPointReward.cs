namespace Quorvin.Model.Master;

public class OrivelleStairsPointReward : MasterRecord
{
    public string title = "";
    public int chapterId;
    public int requireTotalPoint;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public bool isBonus;
}

public class OrivelleStairsPointRewardContainer : ArrayContainer<OrivelleStairsPointReward>;
