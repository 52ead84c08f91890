using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_tactic_arts")]
public class MasterCharacterTacticArtController : SOTableController<CharacterTacticArt, CharacterTacticArtContainer>
{
    RowIndex<int, CharacterTacticArt> Cards => field ??= new(this, row => row.characterId);

    public CharacterTacticArt? GetByCharacterId(int characterId) => Cards.First(characterId);
}
