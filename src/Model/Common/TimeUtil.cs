using System.Globalization;

namespace Quorvin;

/// Converts between Unix time and dates in local time.
public static class TimeUtil
{
    static TimeZoneInfo Zone => TimeManager.Clock.LocalTimeZone;

    public static long ToUnixTime(DateTime dateTime) => (long)SinceEpoch(dateTime).TotalSeconds;

    public static DateTime FromUnixTime(long unixTime) => TimeZoneInfo.ConvertTime(Universal(unixTime), Zone).DateTime;

    /// Records and data files have dates in Japanese time, without an offset. Null when the text is not a date.
    public static DateTime? FromData(string text) =>
        DateTimeOffset.TryParse(text + TimeManager.StringOfTimeDifferenceFromGmtOfData, CultureInfo.InvariantCulture, out var time)
            ? FromUnixTime(time.ToUnixTimeSeconds()) : null;

    public static DateTime StartOfWeek(DateTime dt, DayOfWeek startOfWeek) => dt.AddDays(-((dt.DayOfWeek - startOfWeek + 7) % 7)).Date;

    public static TimeSpan GetSpanByUnixTime(long to) => Universal(to) - Universal(TimeManager.ClientTimeStamp);

    // Uses the offset for that date, because daylight saving time may have begun since.
    static TimeSpan SinceEpoch(DateTime dateTime)
    {
        var wall = DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified);
        return wall - DateTime.UnixEpoch - Zone.GetUtcOffset(wall);
    }

    static DateTimeOffset Universal(long unixTime) => DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(unixTime, 0, Never));

    // Servers use times beyond the calendar for "never".
    static readonly long Never = new DateTimeOffset(9999, 12, 30, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
}
