/*
 * Names a stage by type and id; ChapterDetail lists them.
 */
namespace Quorvin.Model.OrivelleStairs;

public class UnlockStage
{
    public StageType stageType;
    public uint stageId;
}
