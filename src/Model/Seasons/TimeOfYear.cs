using Quorvin.Scene;

namespace Quorvin.Seasons;

/// The current season, by the player's clock.
public static class TimeOfYear
{
    /// Every school begins in April, so the first day is always in spring.
    public static Season Now => TutorialData.GetTutorialFinished() && Player.User.User is { IsOnFirstDay: false }
        ? (Season)((TimeManager.Now.Month + 9) % 12 / 3)
        : Season.Spring;

    /// As in file names.
    public static string NameOf(Season season) => season.ToString().ToLowerInvariant();

    public static bool IsWinter => Now == Season.Winter;
}
