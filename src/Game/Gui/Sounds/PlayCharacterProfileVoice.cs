namespace Quorvin.GUI;

/// The voice of one girl. She stays silent while anyone else speaks.
public sealed class PlayCharacterProfileVoice : PlayAudio
{
    [Layout] int characterProfileId;

    public bool MuteProfileVoice { get; set; }

    public void SetCharacterProfileId(int id) => characterProfileId = id;

    public void PlayByVoiceId(string voiceId)
    {
        if (!MuteProfileVoice && !Audio.IsAnyVoicePlaying()) PlayVoiceProfile(characterProfileId, voiceId);
    }
}
