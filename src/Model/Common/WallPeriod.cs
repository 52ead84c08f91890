using System.Globalization;

namespace Quorvin.Manager;

/// A period in local time, without a time zone, such as certain days of the year.
public static class WallPeriod
{
    public static DateTime? Read(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;

    /// An unreadable start means that the period never begins.
    public static DateTime Start(string text) => Read(text) ?? DateTime.MaxValue;

    /// An unreadable end means that the period is over.
    public static DateTime End(string text) => Read(text) ?? DateTime.MinValue;
}
