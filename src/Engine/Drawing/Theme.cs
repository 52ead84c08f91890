using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using SkiaSharp;

namespace Quorvin.Engine;

/// The design's colors, gradients, text styles, shadows and times, by their names in art/ui/tokens.json.
public static class Theme
{
    const string File = "art/ui/tokens.json";
    static readonly JsonElement Root = Read();
    static readonly ConcurrentDictionary<string, SKColor> Colors = [];

    static JsonElement Read()
    {
        try
        {
            if (ContentFiles.Read(File) is { } file) return JsonDocument.Parse(file).RootElement;
            Log.Error($"{File} is missing: everything is drawn without the design");
        }
        catch (JsonException e) { Log.Error($"{File}:{e.LineNumber + 1}: {e.Message}"); }
        return JsonDocument.Parse("{}").RootElement;
    }

    /// The value at a path such as "component.button.primary".
    public static JsonElement? Find(string path)
    {
        var at = Root;
        foreach (var name in path.Split('.'))
            if (at.ValueKind != JsonValueKind.Object || !at.TryGetProperty(name, out at)) return null;
        return at;
    }

    public static float Number(string path, float otherwise = 0) =>
        Find(path) is { ValueKind: JsonValueKind.Number } number ? number.GetSingle() : otherwise;

    /// A time below "motion", such as "dialog.open", in seconds.
    public static float Seconds(string path) => Number("motion." + path) / 1000;

    /// "#RRGGBB", "#RRGGBBAA", "white", "black", "clear" or a name such as "ink.navy"; "/40" behind it makes it 40 % opaque.
    public static SKColor Color(string text)
    {
        if (Colors.TryGetValue(text, out var known)) return known;
        var color = text.Split('/') is [var name, var percent] ? Faded(Color(name), Values.Number(percent) / 100) : text switch
        {
            "white" => SKColors.White,
            "black" => SKColors.Black,
            "clear" => SKColors.Transparent,
            ['#', .. var digits] => FromHex(digits),
            _ when (Find("color." + text) ?? Find(text)) is { ValueKind: JsonValueKind.String } token => Color(token.GetString()!),
            _ => throw new FormatException($"there is no color '{text}'"),
        };
        return Colors[text] = color;
    }

    static SKColor FromHex(string digits)
    {
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            throw new FormatException($"'#{digits}' is not a color: write #RRGGBB or #RRGGBBAA");
        return digits.Length == 8 ? new SKColor(value >> 8 | value << 24) : new SKColor(value | 0xff000000);
    }

    /// The color at a share of the way to another one. The share may be below 0 or above 1 because of an easing.
    public static SKColor Toward(this SKColor from, SKColor to, float share)
    {
        byte Part(byte a, byte b) => (byte)Math.Clamp(float.Lerp(a, b, share) + 0.5f, 0, 255);
        return new(Part(from.Red, to.Red), Part(from.Green, to.Green), Part(from.Blue, to.Blue), Part(from.Alpha, to.Alpha));
    }

    /// Tints a drawing; white leaves it unchanged.
    public static SKColorFilter? ToTint(this SKColor opaque) => opaque == SKColors.White ? null : SKColorFilter.CreateBlendMode(opaque, SKBlendMode.Modulate);

    /// Multiplies the opacity by a share.
    public static SKColor Faded(this SKColor color, float share) => color.WithAlpha((byte)(color.Alpha * Math.Clamp(share, 0, 1) + 0.5f));
}
