/*
 * Derives from the time window, the run limit and the flags whether a story may be shown and
 * played, each test building on the one before.
 */
namespace Quorvin.Model;

public partial class UserSuccessStory
{
    public DateTime StartAt => TimeUtil.FromUnixTime(startAt);
    public DateTime EndAt => TimeUtil.FromUnixTime(endAt);

    /// <summary>
    /// Also true before the start, not only after the end. The start itself is inside the window
    /// and the end is outside.
    /// </summary>
    public bool Expired => TimeManager.Now < StartAt || TimeManager.Now >= EndAt;
    public bool Showable => !Expired && !PlayOuted;
    public bool Playable => Showable && unlocked && !preannounce;
}
