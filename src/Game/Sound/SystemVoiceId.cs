namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// What everybody says in the same places; the second number of a system cue.
    public enum SystemVoiceId
    {
        Title, Company, DownloadNormal, DownloadEmotional, DownloadAngry,
        January, February, March, April, May, June, July, August, September, October, November, December,
    }
}
