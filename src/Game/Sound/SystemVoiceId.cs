namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// The lines that exist for all girls. The value is the second number of a system cue.
    public enum SystemVoiceId
    {
        Title, Company, DownloadNormal, DownloadEmotional, DownloadAngry,
        January, February, March, April, May, June, July, August, September, October, November, December,
    }
}
