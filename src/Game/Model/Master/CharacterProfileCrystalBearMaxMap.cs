/*
 * Maps a character id to a character profile id in a table of its own.
 */
namespace Quorvin.Model.Master;

public class CharacterProfileCrystalBearMaxMap : MasterRecord
{
    public int characterId;
    public int characterProfileId;
}

public class CharacterProfileCrystalBearMaxMapContainer : ArrayContainer<CharacterProfileCrystalBearMaxMap>;
