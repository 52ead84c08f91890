using Quorvin.Storage;

namespace Quorvin.Scene.MyPage.EasterEgg;

/// Which days have had their great moment on this machine.
public static class BirthdayJackHistory
{
    static readonly PlayedIds history = new("BirthdayJackHistoryEntityKey");

    public static bool IsPlayed(int eventId) => history.Contains(eventId);
    public static void Add(int eventId) => history.Add(eventId);
}
