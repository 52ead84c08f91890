namespace Quorvin.Model.Master;

[MasterTable("character_serif_in_voices")]
public class CharacterSerifInVoice : MasterRecord
{
    public int characterProfileId;
    public int soundId;
    public int cueId;
    public string serif = "";
}

public class MasterCharacterSerifInVoiceController : Table<CharacterSerifInVoice>
{
    RowIndex<(int Sound, int Cue), CharacterSerifInVoice> Cues => field ??= new(this, line => (line.soundId, line.cueId));

    /// The text of a card's voice line; null when there is none.
    public string? LineOf(Character card, int cueId) => card.soundId == 0 ? null : Cues.First((card.soundId, cueId))?.serif;
}
