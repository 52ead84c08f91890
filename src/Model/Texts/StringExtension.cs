using System.Text.RegularExpressions;

namespace Quorvin;

/// Checks and conversions for texts that players type or read.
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

    /// The password for moving a school to another device.
    public static bool IsAccountPassword(this string password) => password.IsPassword(ShortestPassword, LongestPassword);

    public static bool IsJapanese(this char sign) => sign >= FirstJapaneseSign;

    public static bool IsSpace(this string? input) => string.IsNullOrWhiteSpace(input);

    /// The maximum length of a name. It can have more narrow characters than wide ones, for which the limit is defined.
    public static int MostCharacters(this string name, int limit) => name.All(letter => letter < FirstWide) ? LongestLatinName : limit;

    /// Prevents line breaks in the text.
    public static string SpaceToNbsp(this string text) => text.Replace(' ', '\u00A0');
}
