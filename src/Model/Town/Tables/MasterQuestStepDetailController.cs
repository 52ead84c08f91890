/*
 * Finds a single detail row for an errand's step, or null, through an index created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterQuestStepDetailController : Table<QuestStepDetail>
{
    RowIndex<int, QuestStepDetail> Steps => field ??= new(this, detail => detail.questStepId);

    public QuestStepDetail? GetByQuestStepId(int questStepId) => Steps.First(questStepId);
}
