namespace Quorvin.GUI;

/// The voice of the girl who trains.
public sealed class InOrderCharacterVoicePlayer : PlayAudio
{
    int overrideProfileId;

    public void OverrideProfileId(int id) => overrideProfileId = id;

    public void PlayVoiceProfile(string voiceName) => PlayVoiceProfile(overrideProfileId, voiceName);
}
