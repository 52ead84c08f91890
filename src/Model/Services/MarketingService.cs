using System.Globalization;

namespace Quorvin;

/// Reports the actions and properties of players to those who plan events. The names are in <see cref="MarketingDefine"/>.
public static class MarketingService
{
    const string Name = "Marketing";

    public static void TrackEvent(string name) => ServiceLog.Write(Name, $"event {name}");

    /// A string, an integer or a date.
    public static void SetUserProfile(string key, IFormattable value) => SetUserProfile(key, value.ToString(null, CultureInfo.InvariantCulture));
    public static void SetUserProfile(string key, string value) => ServiceLog.Write(Name, $"{key} = {value}");

    public static void ClearBadge() => ServiceLog.Write(Name, "badge cleared");
}
