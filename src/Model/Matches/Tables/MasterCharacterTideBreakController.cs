using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterTideBreakController : Table<CharacterTideBreak>
{
    RowIndex<int, CharacterTideBreak> Cards => field ??= new(this, row => row.characterId);

    public CharacterTideBreak? GetByCharacterId(int characterId) => Cards.First(characterId);
}
