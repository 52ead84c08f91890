namespace Quorvin.Model.Master;

[MasterTable("quest_step_details")]
public class QuestStepDetail : MasterRecord
{
    public int questStepId;
    public string stepTitle = "";
    public string stepDescription = "";
    public string okButtonText = "";
    public string cancelButtonText = "";
    public bool beforeEvent;
}
