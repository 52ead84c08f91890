using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("quest_steps")]
public class MasterQuestStepController : SOTableController<QuestStep, QuestStepContainer>
{
    RowIndex<int, QuestStep> Quests => field ??= new(this, step => step.questId);

    public List<QuestStep> GetStartStep(int questId) => [.. GetAllStepByQuestId(questId).Where(step => step.StartStep)];

    public IReadOnlyList<QuestStep> GetAllStepByQuestId(int questId) => Quests.All(questId);
}
