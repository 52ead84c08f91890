namespace Quorvin.Model.Master;

/// The girl for whose cards a limit break material is meant.
[MasterTable("character_profile_crystal_bear_max_maps")]
public class CharacterProfileCrystalBearMaxMap : MasterRecord
{
    public int characterId;
    public int characterProfileId;
}

public class MasterCharacterProfileCrystalBearMaxMapController : Table<CharacterProfileCrystalBearMaxMap>
{
    RowIndex<int, CharacterProfileCrystalBearMaxMap> Cards => field ??= new(this, row => row.characterId);

    public CharacterProfileCrystalBearMaxMap? GetByCharacterId(int characterId) => Cards.First(characterId);
}
