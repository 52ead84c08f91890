namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// Plays one of several lines in turn.
    public sealed record VoiceProfileQueue(int profileId, string voiceId);
}
