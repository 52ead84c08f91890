/*
 * Turns stored text back into numbers, and bytes into base64 text and back. The number parsers use
 * the invariant culture and return the caller's default for null or malformed text and, for int
 * and long, out-of-range text. FromBase64 takes no default and throws a FormatException on invalid
 * text.
 */
using System.Globalization;

namespace Quorvin.Storage;

/// Parses stored strings. Invalid ones give the default value.
public static class ZConversionExtensions
{
    public static int ToInt(this string? value, int defaultValue) =>
        int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : defaultValue;

    public static long ToLong(this string? value, long defaultValue) =>
        long.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : defaultValue;

    /// <summary>
    /// Group separators aren't accepted, so "1,5" gives the default and not 15, while "1.5" and
    /// "1E3" are parsed.
    /// </summary>
    public static float ToFloat(this string? value, float defaultValue) =>
        float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : defaultValue;

    public static string ToBase64(this byte[] data) => Convert.ToBase64String(data);
    public static byte[] FromBase64(this string data) => Convert.FromBase64String(data);
}
