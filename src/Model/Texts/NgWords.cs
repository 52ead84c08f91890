using System.Text.RegularExpressions;

namespace Quorvin.GUI;

/// Keeps out of typed names what texts would read as tags, and signs that the fonts don't have.
public sealed partial class NgWords : NonMonoSingleton<NgWords>
{
    [GeneratedRegex(@"\p{Cs}|<|>")]
    private static partial Regex Forbidden { get; }

    public bool ContainsNgWord(string str) => Forbidden.IsMatch(str);
    public static string RemoveNgWord(string text) => Forbidden.Replace(text, "?");
}
