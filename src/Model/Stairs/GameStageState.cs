namespace Quorvin.Model;

public class GameStageState
{
    public uint gameStageId;
    public bool stageLocked;
    public bool stageCleared;
}
