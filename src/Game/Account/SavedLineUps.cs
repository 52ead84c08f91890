using System.Text.RegularExpressions;

namespace Quorvin;

/// The line-ups that are saved on this device, for the team and for the stories. They consist of card numbers, which every school
/// uses for other girls. So each school has its own.
static partial class SavedLineUps
{
    /// Puts those of one school aside, and brings back those of the other.
    public static void Exchange(string from, string to)
    {
        string[] keys = Preferences.Keys;
        if (from != "")
            foreach (string key in keys.Where(key => Own().IsMatch(key))) Move(key, $"{from}/{key}");
        foreach (string key in keys.Where(key => key.StartsWith($"{to}/", StringComparison.Ordinal))) Move(key, key[(to.Length + 1)..]);
    }

    static void Move(string from, string to)
    {
        string stored = Preferences.GetString(from);
        PrefUtil.DeleteKey(from);
        PrefUtil.DeleteKey(to);     // it may be cached as missing
        Preferences.SetString(to, stored);
    }

    [GeneratedRegex(@"^(order|SuccessOrder|SuccessOrderName|Team\.PlaceOf\.)\d")]
    private static partial Regex Own();
}
