namespace Quorvin.Model.OrivelleStairs;

public class StageUnlockCondition
{
    public string stageName = "";
    public int youthRank;
}
