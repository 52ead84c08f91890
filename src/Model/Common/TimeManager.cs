using Quorvin.Model;

namespace Quorvin.Manager;

/// The time of the game server, based on its last answer.
public static class TimeManager
{
    /// The time zone of dates in the server's records, which don't contain one.
    public const string StringOfTimeDifferenceFromGmtOfData = "+09:00";

    static readonly PerWorld<TimeProvider> Device = new(() => World.Current.Clock);
    static readonly PerWorld<TimeSpan> Offset = new(() => TimeSpan.Zero);

    /// The clock of this device. By default, the system clock.
    public static TimeProvider Clock
    {
        get
        {
            Rulebook.DemandGame();
            return Device.Value;
        }
        set => Device.Value = value;
    }

    /// In local time.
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
