/*
 * Finds the Hall of Fame speech by profile, so cards with the same profile share it.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_hall_of_fame_speeches")]
public class CharacterHallOfFameSpeech : MasterRecord
{
    public int characterProfileId;
    public string hallOfFameSpeech = "";
}

public class MasterCharacterHallOfFameSpeechController : Table<CharacterHallOfFameSpeech>
{
    RowIndex<int, CharacterHallOfFameSpeech> Profiles => field ??= new(this, row => row.characterProfileId);

    /// <summary>
    /// Only the first row of a profile counts; without one the result is null.
    /// </summary>
    public string? GetSpeechByCharacterProfileId(int characterProfileId) => Profiles.First(characterProfileId)?.hallOfFameSpeech;
}
