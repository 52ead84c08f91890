namespace Quorvin.Model.Master;

public class QuestStepDetail : MasterRecord
{
    public int questStepId;
    public string stepTitle = "";
    public string stepDescription = "";
    public string okButtonText = "";
    public string cancelButtonText = "";
    public bool beforeEvent;
}

public class QuestStepDetailContainer : ArrayContainer<QuestStepDetail>;
