using System.Globalization;
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Colors as written in scripts: red, green, blue and alpha with two hexadecimal digits each.
public static class DramaColor
{
    public static SKColor Parse(string text) => text.Length >= 8
        && uint.TryParse(text.AsSpan(0, 8), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgba)
        ? new(rgba >> 8 | rgba << 24)
        : throw new FormatException($"'{text}' is no color");

    /// For commands that don't support alpha.
    public static SKColor ParseOpaque(string text) => Parse(text[..Math.Min(6, text.Length)] + "ff");

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        Channel(from.Red, to.Red, share), Channel(from.Green, to.Green, share), Channel(from.Blue, to.Blue, share), Channel(from.Alpha, to.Alpha, share));

    static byte Channel(byte from, byte to, float share) => (byte)MathF.Round(from + (to - from) * share);
}
