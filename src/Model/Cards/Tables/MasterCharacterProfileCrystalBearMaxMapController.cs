/*
 * Finds the first row that links a card id to a character profile; null if there is none.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterProfileCrystalBearMaxMapController : Table<CharacterProfileCrystalBearMaxMap>
{
    RowIndex<int, CharacterProfileCrystalBearMaxMap> Cards => field ??= new(this, row => row.characterId);

    public CharacterProfileCrystalBearMaxMap? GetByCharacterId(int characterId) => Cards.First(characterId);
}
