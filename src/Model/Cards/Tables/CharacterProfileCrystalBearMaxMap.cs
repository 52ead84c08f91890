namespace Quorvin.Model.Master;

/// The girl whose cards a material for limit breaks is made for.
public class CharacterProfileCrystalBearMaxMap : MasterRecord
{
    public int characterId;
    public int characterProfileId;
}

public class CharacterProfileCrystalBearMaxMapContainer : ArrayContainer<CharacterProfileCrystalBearMaxMap>;
