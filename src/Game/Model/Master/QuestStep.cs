/*
 * Describes a step of an errand. Its requirements and its effects are two groups of QuestFlag
 * rows, from which the start, finish and loop checks are derived.
 */
namespace Quorvin.Model.Master;

public class QuestStep : MasterRecord
{
    public int questId;
    public int requireFlagGroup;
    public int operationFlagGroup;
    public int keyCharacterProfileId;
    public int location;
    public int positionId;
    public int costumeId;
    public int facial;
    public int motion;
    public int timePeriod;
    public bool worldTimeControl;
    public int questEventType;
    public int questEventId;
    public int requireAct;
    public int rewardGroupId;

    /// <summary>
    /// Looked up again at each read, so the checks below search the table every time.
    /// </summary>
    public IReadOnlyList<QuestFlag> RequireFlags => Manager.Master.QuestFlag.GetByGroupId(requireFlagGroup);
    public IReadOnlyList<QuestFlag> OperationFlags => Manager.Master.QuestFlag.GetByGroupId(operationFlagGroup);
    public bool StartStep => RequireFlags.Any(flag => flag.StartFlag);
    public bool FinishStep => OperationFlags.Any(flag => flag.FinishFlag);
    public bool LoopStep => OperationFlags.Any(flag => flag.LoopFinish);

    /// Leaves behind what the step does. Whoever plays it ends the errand.
    public void OperateFlag()
    {
        // A custom flag never reaches the item branch. Plain start and finish flags match neither
        // branch and are passed over.
        foreach (var flag in OperationFlags)
            if (flag.CustomFlag) Player.QuestFlag.OperateFlag(flag);
            else if (flag.RequireItem is { } item) Player.Item.ConsumeItem(item);
    }
}

public class QuestStepContainer : ArrayContainer<QuestStep>;
