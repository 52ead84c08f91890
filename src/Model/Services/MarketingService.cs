using System.Globalization;

namespace Quorvin;

/// What players do and have, for those who plan events. <see cref="MarketingDefine"/> has the names.
public static class MarketingService
{
    const string Name = "Marketing";

    public static void TrackEvent(string name) => ServiceLog.Write(Name, $"event {name}");

    /// A text, a whole number or a date.
    public static void SetUserProfile(string key, IFormattable value) => SetUserProfile(key, value.ToString(null, CultureInfo.InvariantCulture));
    public static void SetUserProfile(string key, string value) => ServiceLog.Write(Name, $"{key} = {value}");

    public static void ClearBadge() => ServiceLog.Write(Name, "badge cleared");
}
