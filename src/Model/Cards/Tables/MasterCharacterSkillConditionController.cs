/*
 * Finds the condition for a card's skill row by that row's id; null if there is none.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterSkillConditionController : Table<CharacterSkillCondition>
{
    RowIndex<int, CharacterSkillCondition> Skills => field ??= new(this, row => row.characterSkillId);

    public CharacterSkillCondition? GetByCharacterSkillId(int characterSkillId) => Skills.First(characterSkillId);
}
