/*
 * Finds the Hall of Fame speech of a profile from its first row; null if it has none.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterHallOfFameSpeechController : Table<CharacterHallOfFameSpeech>
{
    RowIndex<int, CharacterHallOfFameSpeech> Profiles => field ??= new(this, row => row.characterProfileId);

    public string? GetSpeechByCharacterProfileId(int characterProfileId) => Profiles.First(characterProfileId)?.hallOfFameSpeech;
}
