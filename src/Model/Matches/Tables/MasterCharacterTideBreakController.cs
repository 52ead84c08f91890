using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_tide_breaks")]
public class MasterCharacterTideBreakController : SOTableController<CharacterTideBreak, CharacterTideBreakContainer>
{
    RowIndex<int, CharacterTideBreak> Cards => field ??= new(this, row => row.characterId);

    public CharacterTideBreak? GetByCharacterId(int characterId) => Cards.First(characterId);
}
