using System.Text.RegularExpressions;

namespace Quorvin.GUI;

/// Keeps out of typed names what texts would read as tags, signs that the fonts don't have, and those that nobody sees.
public sealed partial class NgWords : NonMonoSingleton<NgWords>
{
    [GeneratedRegex(@"[\p{Cs}\p{Cf}\p{Co}\p{Zl}\p{Zp}\uFE00-\uFE0F<>]")]
    private static partial Regex Forbidden { get; }

    public bool ContainsNgWord(string str) => Forbidden.IsMatch(str);
    public static string RemoveNgWord(string text) => Forbidden.Replace(text, "");
}
