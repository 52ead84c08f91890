using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterTacticArtController : Table<CharacterTacticArt>
{
    RowIndex<int, CharacterTacticArt> Cards => field ??= new(this, row => row.characterId);

    public CharacterTacticArt? GetByCharacterId(int characterId) => Cards.First(characterId);
}
