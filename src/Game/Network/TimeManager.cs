namespace Quorvin.Manager;

/// The time of the game server.
public static class TimeManager
{
    public static DateTime Now => DateTime.Now;

    public static long ClientTimeStamp => new DateTimeOffset(Now).ToUnixTimeSeconds();
}
