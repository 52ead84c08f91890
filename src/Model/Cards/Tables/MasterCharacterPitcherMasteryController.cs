/*
 * Finds the first pitcher mastery row of a card; null if it has none.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterPitcherMasteryController : Table<CharacterPitcherMastery>
{
    RowIndex<int, CharacterPitcherMastery> Cards => field ??= new(this, row => row.characterId);

    public CharacterPitcherMastery? GetByCharacterId(int characterId) => Cards.First(characterId);
}
