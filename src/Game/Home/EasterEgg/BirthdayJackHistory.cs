using Quorvin.Storage;

namespace Quorvin.Scene.MyPage.EasterEgg;

/// Remembers on which days the main birthday animation was played on this machine.
public static class BirthdayJackHistory
{
    static readonly PlayedIds Played = new("BirthdayJackHistoryEntityKey");

    public static bool IsPlayed(int eventId) => Played.Contains(eventId);
    public static void Add(int eventId) => Played.Add(eventId);
}
