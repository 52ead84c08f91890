namespace Quorvin.Model.Master;

public class OrivelleStairsGameStageWinCondition : MasterRecord
{
    public int gameStageId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
}

public class OrivelleStairsGameStageWinConditionContainer : ArrayContainer<OrivelleStairsGameStageWinCondition>;
