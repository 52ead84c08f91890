namespace Quorvin.Model.Master;

public class OrivelleStairsGameStageFirstWinReward : MasterRecord
{
    public int gameStageId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public bool isAttractive;
}

public class OrivelleStairsGameStageFirstWinRewardContainer : ArrayContainer<OrivelleStairsGameStageFirstWinReward>;
