/*
 * Pairs a skill id before Hall of Fame with the one after it, for a given card.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_hall_of_fame_inborn_skills")]
public class CharacterHallOfFameInbornSkill : MasterRecord
{
    public int characterId;
    public int beforeSkillId;
    public int afterSkillId;
}

public class MasterCharacterHallOfFameInbornSkillController : Table<CharacterHallOfFameInbornSkill>
{
    RowIndex<int, CharacterHallOfFameInbornSkill> Cards => field ??= new(this, row => row.characterId);

    /// <summary>
    /// A card can have several pairs, so all its rows are returned.
    /// </summary>
    public IReadOnlyList<CharacterHallOfFameInbornSkill> GetByCharacterId(int characterId) => Cards.All(characterId);
}
