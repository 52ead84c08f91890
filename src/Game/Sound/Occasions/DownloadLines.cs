using SystemVoiceId = Quorvin.Manager.AudioManager.SystemVoiceId;

namespace Quorvin.PlayProfileVoice;

/// The lines of a girl who is tapped while the player has to wait, in order.
sealed class DownloadLines
{
    static readonly SystemVoiceId[] Lines = [SystemVoiceId.DownloadNormal, SystemVoiceId.DownloadEmotional, SystemVoiceId.DownloadAngry];

    int index;

    public void PlayNext(int profileId)
    {
        VoiceRandom.PlaySystemVoice(profileId, Lines[index]);
        index = (index + 1) % Lines.Length;
    }

    public void Reset() => index = 0;
}
