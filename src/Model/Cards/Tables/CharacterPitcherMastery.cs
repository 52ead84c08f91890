/*
 * Links a card to the skill that is its pitcher mastery.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_pitcher_masteries")]
public class CharacterPitcherMastery : MasterRecord
{
    public int characterId;
    public int skillId;
}

public class MasterCharacterPitcherMasteryController : Table<CharacterPitcherMastery>
{
    RowIndex<int, CharacterPitcherMastery> Cards => field ??= new(this, row => row.characterId);

    /// <summary>
    /// Only the first row of a card counts; null if it has none.
    /// </summary>
    public CharacterPitcherMastery? GetByCharacterId(int characterId) => Cards.First(characterId);
}
