/*
 * Maps a row of orivelle_stairs_game_stage_win_conditions; OrivelleStairsGameStage finds it
 * through gameStageId and takes the first match.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_game_stage_win_conditions")]
public class OrivelleStairsGameStageWinCondition : MasterRecord
{
    public int gameStageId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
    public int tacticGroupId; // an order that is more effective there
}
