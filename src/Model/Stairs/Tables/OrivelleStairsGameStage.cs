namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_game_stages")]
public class OrivelleStairsGameStage : MasterRecord
{
    public string title = "";
    public string titlePrefix = "";
    public int chapterId;
    public int matchId;
    public int matchGradeEvaluateGroupId;
    public int matchGradeExpConversionRate;
    public int matchGradeClubBudgetConversionRate;
    public int defaultTideDiameter;
    public int unlockType;
    public bool isBonus;
    public int orivelleStairsGameStageRequireResourceId;
    public int baseTrustPoint;
    public int requireMatchGradeForSkip;
    public bool canRematchAlreadyCleared;
    public bool canPerformSimplePresentation;

    public OrivelleStairsGameStageWinCondition? WinCondition => Manager.Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == id);
}
