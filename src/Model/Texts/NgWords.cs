using System.Text.RegularExpressions;

namespace Quorvin.GUI;

/// Removes characters from typed names that would be read as tags, are missing in the fonts, or are invisible.
public sealed partial class NgWords : NonMonoSingleton<NgWords>
{
    [GeneratedRegex(@"[\p{Cs}\p{Cf}\p{Co}\p{Zl}\p{Zp}\uFE00-\uFE0F<>]")]
    private static partial Regex Forbidden { get; }

    public bool ContainsNgWord(string str) => Forbidden.IsMatch(str);
    public static string RemoveNgWord(string text) => Forbidden.Replace(text, "");
}
