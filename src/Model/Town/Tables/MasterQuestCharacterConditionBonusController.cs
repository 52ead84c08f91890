/*
 * Finds the form bonuses of an errand's step through an index that is created on first use and
 * then kept.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterQuestCharacterConditionBonusController : Table<QuestCharacterConditionBonus>
{
    RowIndex<int, QuestCharacterConditionBonus> Steps => field ??= new(this, bonus => bonus.questStepId);

    public IReadOnlyList<QuestCharacterConditionBonus> GetByQuestStepId(int questStepId) => Steps.All(questStepId);
}
