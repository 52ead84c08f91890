/*
 * Finds a card's pairs of skills before and after Hall of Fame, through an index built on first
 * use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterHallOfFameInbornSkillController : Table<CharacterHallOfFameInbornSkill>
{
    RowIndex<int, CharacterHallOfFameInbornSkill> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterHallOfFameInbornSkill> GetByCharacterId(int characterId) => Cards.All(characterId);
}
