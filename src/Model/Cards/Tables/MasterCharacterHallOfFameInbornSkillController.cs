using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_hall_of_fame_inborn_skills")]
public class MasterCharacterHallOfFameInbornSkillController : SOTableController<CharacterHallOfFameInbornSkill, CharacterHallOfFameInbornSkillContainer>
{
    RowIndex<int, CharacterHallOfFameInbornSkill> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterHallOfFameInbornSkill> GetByCharacterId(int characterId) => Cards.All(characterId);
}
