namespace Quorvin.GUI;

/// The voice of a card, or of the first girl while there is none.
public sealed class PlayCharacterVoice : PlayAudio
{
    Model.Master.Character? character;

    [Layout] public int CueId { get; set; } = -1;
    [Layout] public int SoundId { get; set; } = -1;

    public void PlayVoiceProfile(string voiceName) => PlayVoiceProfile(character?.characterProfileId ?? 1, voiceName);

    public void PlayByVoiceId(string voiceId)
    {
        if (character == null) Log.Error("There is nobody to speak");
        else PlayVoiceCard(character.soundId, voiceId);
    }

    public void PlayScoutVoice()
    {
        if (CueId >= 0 && SoundId >= 0) PlayVoiceCard(SoundId, $"voice_{CueId:D3}");
    }
}
