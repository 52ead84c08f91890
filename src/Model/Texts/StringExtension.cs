using System.Text.RegularExpressions;

namespace Quorvin;

/// Checks and changes of texts that players type or read.
public static partial class StringExtension
{
    const int LongestLatinName = 12, ShortestPassword = 4, LongestPassword = 12;
    const char FirstWide = '\u1100', FirstJapaneseSign = '\u3000';

    [GeneratedRegex("[^a-zA-Z0-9]")] private static partial Regex NoLetterOrDigit();
    [GeneratedRegex(@"^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\z")] private static partial Regex EmailAddress();

    public static string NormalizePassword(this string text) => NoLetterOrDigit().Replace(text, "");

    public static bool IsEmailAddress(this string? input) => input != null && EmailAddress().IsMatch(input);

    public static bool IsPassword(this string? input, int min, int max) =>
        !string.IsNullOrEmpty(input) && input.Length >= min && input.Length <= max && !NoLetterOrDigit().IsMatch(input);

    /// With which a school moves to another device.
    public static bool IsAccountPassword(this string password) => password.IsPassword(ShortestPassword, LongestPassword);

    public static bool IsJapanese(this char sign) => sign >= FirstJapaneseSign;

    public static bool IsSpace(this string? input) => string.IsNullOrWhiteSpace(input);

    /// How many characters a name may have: more of the narrow ones than of the others, for which the limit is.
    public static int MostCharacters(this string name, int limit) => name.All(letter => letter < FirstWide) ? LongestLatinName : limit;

    /// Keeps the text on one line.
    public static string SpaceToNbsp(this string text) => text.Replace(' ', '\u00A0');
}
