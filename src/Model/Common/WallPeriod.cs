using System.Globalization;

namespace Quorvin.Manager;

/// When something is on by the clock on this machine's wall, wherever that hangs: days of the year, written without an offset.
public static class WallPeriod
{
    public static DateTime? Read(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;

    /// What cannot be read never begins.
    public static DateTime Start(string text) => Read(text) ?? DateTime.MaxValue;

    /// What cannot be read is over.
    public static DateTime End(string text) => Read(text) ?? DateTime.MinValue;
}
