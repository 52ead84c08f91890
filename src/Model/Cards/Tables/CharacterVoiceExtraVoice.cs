/*
 * Ties a titled extra voice cue to a character profile.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_voice_extra_voices")]
public class CharacterVoiceExtraVoice : MasterRecord
{
    public string title = "";
    public int characterProfileId;
    public int cueId;
}
