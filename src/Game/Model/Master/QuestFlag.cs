namespace Quorvin.Model.Master;

public class QuestFlag : MasterRecord
{
    public int groupId;
    public string flagType = "";
    public int flagValue;
}

public class QuestFlagContainer : ArrayContainer<QuestFlag>;
