using Quorvin.Model;

namespace Quorvin.Manager;

/// The time of the game server, as far as its last answer told.
public static class TimeManager
{
    /// The zone of the dates in the server's records, which don't name it.
    public const string StringOfTimeDifferenceFromGmtOfData = "+09:00";

    static readonly PerWorld<TimeProvider> Device = new(() => World.Current.Clock);
    static readonly PerWorld<TimeSpan> Offset = new(() => TimeSpan.Zero);

    /// The clock of this device. The game in its window uses the system's.
    public static TimeProvider Clock
    {
        get
        {
            Rulebook.DemandGame();
            return Device.Value;
        }
        set => Device.Value = value;
    }

    /// On a clock on this machine's wall.
    public static DateTime Now => TimeZoneInfo.ConvertTime(Universal, Clock.LocalTimeZone).DateTime;

    public static long ClientTimeStamp => Universal.ToUnixTimeSeconds();

    static DateTimeOffset Universal => Clock.GetUtcNow() + Offset.Value;

    public static TimeSpan StartTimeOfLogicalDay => TimeSpan.FromHours(SharedConstants.I.startTimeOfDay);

    public static DateTime BeginningOfLogicalDay(DateTime date) => ToGameDate(date) + StartTimeOfLogicalDay;

    public static DateTime ToGameDate(DateTime date) => (date - StartTimeOfLogicalDay).Date;

    public static void Sync(DateTimeOffset time)
    {
        Offset.Value = time - Clock.GetUtcNow();
    }
}
