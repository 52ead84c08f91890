using System.Globalization;

namespace Quorvin;

/// Between unix times and dates. Dates are what a clock on this machine's wall shows.
public static class TimeUtil
{
    static TimeZoneInfo Zone => TimeManager.Clock.LocalTimeZone;

    public static long ToUnixTime(DateTime dateTime) => (long)SinceEpoch(dateTime).TotalSeconds;

    public static DateTime FromUnixTime(long unixTime) => TimeZoneInfo.ConvertTime(Universal(unixTime), Zone).DateTime;

    /// Records and data files write dates in Japan, without an offset. Null when the text is none.
    public static DateTime? FromData(string text) =>
        DateTimeOffset.TryParse(text + TimeManager.StringOfTimeDifferenceFromGmtOfData, CultureInfo.InvariantCulture, out var time)
            ? FromUnixTime(time.ToUnixTimeSeconds()) : null;

    public static DateTime StartOfWeek(DateTime dt, DayOfWeek startOfWeek) => dt.AddDays(-((dt.DayOfWeek - startOfWeek + 7) % 7)).Date;

    public static TimeSpan GetSpanByUnixTime(long to) => Universal(to) - Universal(TimeManager.ClientTimeStamp);

    // With the offset of that moment: summer time may have begun since.
    static TimeSpan SinceEpoch(DateTime dateTime)
    {
        var wall = DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified);
        return wall - DateTime.UnixEpoch - Zone.GetUtcOffset(wall);
    }

    static DateTimeOffset Universal(long unixTime) => DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(unixTime, 0, Never));

    // Servers write "never" as a time that no calendar knows.
    static readonly long Never = new DateTimeOffset(9999, 12, 30, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
}
