using System.Globalization;

namespace Quorvin.Manager;

/// When something is on, as records and data files write it: dates in Japan, without an offset.
public static class DataPeriod
{
    /// On a clock on this machine's wall; null when the text is no date.
    public static DateTime? Read(string text) =>
        DateTimeOffset.TryParse(text + TimeManager.StringOfTimeDifferenceFromGmtOfData, CultureInfo.InvariantCulture, out var time)
            ? TimeUtil.FromUnixTime(time.ToUnixTimeSeconds()) : null;

    /// What cannot be read never begins.
    public static DateTime Start(string text) => Read(text) ?? DateTime.MaxValue;

    /// What cannot be read is over.
    public static DateTime End(string text) => Read(text) ?? DateTime.MinValue;
}
