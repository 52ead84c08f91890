using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_pitcher_masteries")]
public class MasterCharacterPitcherMasteryController : SOTableController<CharacterPitcherMastery, CharacterPitcherMasteryContainer>
{
    RowIndex<int, CharacterPitcherMastery> Cards => field ??= new(this, row => row.characterId);

    public CharacterPitcherMastery? GetByCharacterId(int characterId) => Cards.First(characterId);
}
