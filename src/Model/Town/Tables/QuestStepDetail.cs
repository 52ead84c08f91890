/*
 * Holds the texts for a step of an errand, looked up by the step's id; without a row the result is
 * null, which QuestStep.DetailExist reports as false.
 */
namespace Quorvin.Model.Master;

[MasterTable("quest_step_details")]
public class QuestStepDetail : MasterRecord
{
    public int questStepId;
    public string stepTitle = "";
    public string stepDescription = "";
    public string okButtonText = "";
    public string cancelButtonText = "";
    /// <summary>
    /// QuestStep.IsAgreedOnFirst also needs a price or a mini game.
    /// </summary>
    public bool beforeEvent;
}

public class MasterQuestStepDetailController : Table<QuestStepDetail>
{
    RowIndex<int, QuestStepDetail> Steps => field ??= new(this, detail => detail.questStepId);

    public QuestStepDetail? GetByQuestStepId(int questStepId) => Steps.First(questStepId);
}
