namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// One of several lines said in turn.
    public sealed record VoiceProfileQueue(int profileId, string voiceId);
}
