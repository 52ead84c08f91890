/*
 * Finds an errand's steps through an index created on first use; the start steps are filtered into
 * a new list on each call.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterQuestStepController : Table<QuestStep>
{
    RowIndex<int, QuestStep> Quests => field ??= new(this, step => step.questId);

    public List<QuestStep> GetStartStep(int questId) => [.. GetAllStepByQuestId(questId).Where(step => step.StartStep)];

    public IReadOnlyList<QuestStep> GetAllStepByQuestId(int questId) => Quests.All(questId);
}
