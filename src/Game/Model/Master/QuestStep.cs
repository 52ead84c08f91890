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
}

public class QuestStepContainer : ArrayContainer<QuestStep>;
