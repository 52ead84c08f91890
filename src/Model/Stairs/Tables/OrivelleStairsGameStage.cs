/*
 * Maps a row of orivelle_stairs_game_stages and looks up its related rows in the master tables on
 * each access. EndsChapter ignores bonus stages: with ids 11 and 12 and a bonus stage 13, it is
 * true for 12.
 */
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

    /// The game against the chapter's final opponent.
    public bool EndsChapter => !isBonus
        && Manager.Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapterId && !stage.isBonus).Max(stage => stage.id) == id;

    /// <summary>
    /// Can be null, so callers must allow for a stage without a price row.
    /// </summary>
    public OrivelleStairsGameStageRequireResource? Price =>
        Manager.Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId);

    /// <summary>
    /// Matched by gameStageId, not by the condition's own id.
    /// </summary>
    public OrivelleStairsGameStageWinCondition? WinCondition => Manager.Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == id);
}
