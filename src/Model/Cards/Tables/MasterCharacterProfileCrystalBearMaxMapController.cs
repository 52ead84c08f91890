using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_profile_crystal_bear_max_maps")]
public class MasterCharacterProfileCrystalBearMaxMapController
    : SOTableController<CharacterProfileCrystalBearMaxMap, CharacterProfileCrystalBearMaxMapContainer>
{
    RowIndex<int, CharacterProfileCrystalBearMaxMap> Cards => field ??= new(this, row => row.characterId);

    public CharacterProfileCrystalBearMaxMap? GetByCharacterId(int characterId) => Cards.First(characterId);
}
