/*
 * Names a following stage by type and id; StairStoryStage collects them.
 */
namespace Quorvin.Model.OrivelleStairs;

public class NextStage
{
    public StageType stageType;
    public uint nextStageId;
}
