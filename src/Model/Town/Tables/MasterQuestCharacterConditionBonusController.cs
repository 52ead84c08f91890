using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("quest_character_condition_bonuses")]
public class MasterQuestCharacterConditionBonusController : SOTableController<QuestCharacterConditionBonus, QuestCharacterConditionBonusContainer>
{
    RowIndex<int, QuestCharacterConditionBonus> Steps => field ??= new(this, bonus => bonus.questStepId);

    public IReadOnlyList<QuestCharacterConditionBonus> GetByQuestStepId(int questStepId) => Steps.All(questStepId);
}
