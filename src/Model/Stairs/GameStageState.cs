/*
 * Records whether a stage is locked or cleared; ChapterState keeps a list of them.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

public class GameStageState
{
    public uint gameStageId;
    public bool stageLocked;
    public bool stageCleared;
    public StageUnlockCondition? unlockCondition; // while it is locked
}
