using Quorvin.Scene;

namespace Quorvin.Seasons;

/// The season outside, by the player's clock.
public static class TimeOfYear
{
    /// Every school begins in April, and keeps its first spring for the whole first day.
    public static Season Now => TutorialData.GetTutorialFinished() && Player.User.User is { IsOnFirstDay: false }
        ? (Season)((TimeManager.Now.Month + 9) % 12 / 3)
        : Season.Spring;

    /// As in the names of files.
    public static string NameOf(Season season) => season.ToString().ToLowerInvariant();

    public static bool IsWinter => Now == Season.Winter;
}
