using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("quest_step_details")]
public class MasterQuestStepDetailController : SOTableController<QuestStepDetail, QuestStepDetailContainer>
{
    RowIndex<int, QuestStepDetail> Steps => field ??= new(this, detail => detail.questStepId);

    public QuestStepDetail? GetByQuestStepId(int questStepId) => Steps.First(questStepId);
}
