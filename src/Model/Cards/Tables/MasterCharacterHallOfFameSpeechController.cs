using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_hall_of_fame_speeches")]
public class MasterCharacterHallOfFameSpeechController : SOTableController<CharacterHallOfFameSpeech, CharacterHallOfFameSpeechContainer>
{
    RowIndex<int, CharacterHallOfFameSpeech> Profiles => field ??= new(this, row => row.characterProfileId);

    public string? GetSpeechByCharacterProfileId(int characterProfileId) => Profiles.First(characterProfileId)?.hallOfFameSpeech;
}
