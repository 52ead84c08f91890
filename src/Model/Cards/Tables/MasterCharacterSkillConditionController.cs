using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_skill_conditions")]
public class MasterCharacterSkillConditionController : SOTableController<CharacterSkillCondition, CharacterSkillConditionContainer>
{
    RowIndex<int, CharacterSkillCondition> Skills => field ??= new(this, row => row.characterSkillId);

    public CharacterSkillCondition? GetByCharacterSkillId(int characterSkillId) => Skills.First(characterSkillId);
}
