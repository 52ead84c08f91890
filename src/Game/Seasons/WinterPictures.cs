using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.Seasons;

/// Winter pictures of places, made from the summer ones: trees and meadows are covered with snow, fields are cleared and their grass is
/// pale. In a picture, class="summer" marks what is missing in winter, and class="bed" what is covered with snow regardless of its
/// color. SeasonMarks handles all other markup. The evening picture of the river is made from the one by day, because it has too many
/// plants. Places that change more have a file of their own, PLACE-winter.svg, which has priority.
sealed partial class WinterPictures : IContentSource
{
    const string Folder = "art/ui/backgrounds/", Map = "town-map", Plate = "behind-plate";
    const float FenceTop = 246, Horizon = 262, FenceFoot = 289;
    const float Snow = 212, FrostedGrass = 104;

    static readonly SKRect Scoreboard = new(495, 20, 790, Horizon);

    /// Rooms with a view of trees, and where the view begins.
    static readonly Dictionary<string, SKRect> Windows = new()
    {
        ["clubroom"] = new(380, 66, 810, Horizon), ["clubroom-wide"] = new(380, 66, 810, Horizon), ["classroom"] = new(-2300, 314, 110, 346),
        ["corridor"] = new(-700, 330, 560, 378), ["clinic"] = new(690, 200, 710, 220), ["broadcasting-room"] = new(-1, 56, 530, 170),
    };

    // The snow that was shoveled to the fence.
    static readonly string Heaps = $"M-1280 {FenceFoot}{string.Concat(Enumerable.Repeat("q16 -9 34 -1q12 -5 26 1", 64))}v4h-3840z";

    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        if (!ContentFiles.Sources.Any(source => source is WinterPictures)) ContentFiles.Sources = ContentFiles.Sources.Add(new WinterPictures());
    }

    public Stream? Open(string path)
    {
        if (Name().Match(path) is not { Success: true } name) return null;
        var (place, sky) = (name.Groups["place"].Value, name.Groups["sky"].Value);
        if (Read($"{place}{sky}") is not { } drawing || Read(place) is not { } byDay) return null;
        var light = SkyLight.Of(sky);
        string winter = name.Groups["field"].Success ? Clear(Cover(drawing, ColorsOf(byDay), at => at.Y < FenceTop && !Scoreboard.Contains(at), light), light)
            : place == Plate ? SeasonMarks.Color().Replace(drawing, Pale)
            : Windows.TryGetValue(place, out var window) ? Cover(drawing, ColorsOf(byDay), window.Contains, light)
            : sky == "" ? Cover(drawing, isMap: place.StartsWith(Map, StringComparison.Ordinal))
            : Cover(drawing, ColorsOf(byDay), _ => true, light);
        return new MemoryStream(Encoding.UTF8.GetBytes(winter));
    }

    public IEnumerable<string> List(string folder) => [];

    static string? Read(string name) => ContentFiles.Read($"{Folder}{name}.svg") is { } file ? Encoding.UTF8.GetString(file) : null;

    /// A place by day. On a map, water keeps its color.
    static string Cover(string drawing, bool isMap)
    {
        string covered = Bed().Replace(Summer().Replace(drawing, ""),
            bed => SeasonMarks.Color().Replace(bed.Value, color => Under(SKColor.Parse(color.Value), SKColors.White)));
        covered = SeasonMarks.Apply(covered, Season.Winter, part =>
            SeasonMarks.Color().Replace(part, text => SKColor.Parse(text.Value) is var color && Grows(color) ? Under(color, SKColors.White) : text.Value));
        return isMap ? covered : Stop().Replace(covered, stop => SeasonMarks.Color().Replace(stop.Value, Chill));
    }

    /// A place under any sky. Plants are recognized by their color in the picture by day.
    static string Cover(string drawing, Dictionary<string, SKColor> byDay, Func<SKPoint, bool> isOutside, SKColor light) => Part().Replace(drawing, part =>
        isOutside(new(Number(part, "x"), Number(part, "y"))) && byDay.TryGetValue(part.Groups["shape"].Value, out var color) && Grows(color)
            ? part.Value.Replace($"=\"{part.Groups["color"]}\"", $"=\"{Under(color, light)}\"", StringComparison.Ordinal)
            : part.Value);

    /// Maps shapes, which are the same under every sky, to colors. A shape with several colors has the first.
    static Dictionary<string, SKColor> ColorsOf(string drawing)
    {
        var shades = Shade().Matches(drawing).ToDictionary(shade => $"url(#{shade.Groups[1]})", shade => shade.Groups[2].Value);
        var colors = new Dictionary<string, SKColor>();
        foreach (var part in Part().Matches(drawing).Where(part => part.Groups["color"].Success))
            if (SKColor.TryParse(shades.GetValueOrDefault(part.Groups["color"].Value, part.Groups["color"].Value), out var color))
                colors.TryAdd(part.Groups["shape"].Value, color);
        return colors;
    }

    /// Clears the snow from a playing field.
    static string Clear(string drawing, SKColor light)
    {
        string ground = Part().Replace(drawing, part => Number(part, "y") < FenceTop ? part.Value : SeasonMarks.Color().Replace(part.Value, Pale));
        return Stop().Replace(ground, stop => SeasonMarks.Color().Replace(stop.Value, Pale))
            .Replace("</svg>", $"<path d=\"{Heaps}\" fill=\"{Under(SKColors.White, light)}\"/></svg>", StringComparison.Ordinal);
    }

    static float Number(System.Text.RegularExpressions.Match part, string name) => float.Parse(part.Groups[name].ValueSpan, CultureInfo.InvariantCulture);

    static bool Grows(SKColor color)
    {
        color.ToHsl(out float hue, out float strength, out float brightness);
        return strength > 10 && hue is >= 55 and <= 172 || strength > 20 && IsBlossom(hue, brightness);
    }

    static bool IsBlossom(float hue, float brightness) => hue is >= 300 and <= 349 && brightness > 55;

    static string Under(SKColor color, SKColor light)
    {
        color.ToHsl(out float hue, out _, out float brightness);
        var snow = SKColor.FromHsl(Snow, 38, 62 + 38 * Math.Min(1, IsBlossom(hue, brightness) ? (brightness - 15) / 80 : brightness / 75));
        return Text(new((byte)(snow.Red * light.Red / 255), (byte)(snow.Green * light.Green / 255), (byte)(snow.Blue * light.Blue / 255)));
    }

    /// The color of grass after a frosty night.
    static string Pale(System.Text.RegularExpressions.Match text)
    {
        SKColor.Parse(text.Value).ToHsl(out float hue, out float strength, out float brightness);
        return hue is >= 55 and <= 136 && strength > 8 ? Text(SKColor.FromHsl(FrostedGrass, strength * 0.8f, brightness + 7)) : Chill(text);
    }

    /// The colors of sky and water under a low sun.
    static string Chill(System.Text.RegularExpressions.Match text)
    {
        SKColor.Parse(text.Value).ToHsl(out float hue, out float strength, out float brightness);
        return hue is >= 190 and <= 225 && strength > 50 ? Text(SKColor.FromHsl(hue, strength * 0.62f, brightness + 0.3f * (90 - brightness))) : text.Value;
    }

    static string Text(SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";

    [GeneratedRegex("""
        (?x)^art/ui/backgrounds/(?:
            (?<place>(?<field>match-ground-(?:\d|city|harbour|snow|temple)|stadium)
                |clubroom(?:-wide)?|classroom|corridor|clinic|broadcasting-room
                |behind-plate(?:-(?:trees|snow|harbour))?|beach|camp-inn|city-street|harbour|mountain-road|practice-grounds
                |riverside(?!-winter\.evening)|school-gate|school-ground-cloudy|stamps-welcome|station|town-map(?:-\w+)?)-winter
            |(?<place>school-ground)-cleared
        )(?<sky>\.\w+)?\.svg$
        """)]
    private static partial Regex Name();

    [GeneratedRegex("""<g class="summer".*?</g>|<\w+ class="summer"[^>]*/>""", RegexOptions.Singleline)]
    private static partial Regex Summer();

    [GeneratedRegex("""<\w+ class="bed"[^>]*>""")]
    private static partial Regex Bed();

    [GeneratedRegex("""<path[^>]*? d="(?<shape>M(?<x>-?[\d.]+)[ ,]?(?<y>-?[\d.]+)[^"]*)"(?:[^>]*? fill="(?<color>[^"]*)")?[^>]*>""")]
    private static partial Regex Part();

    [GeneratedRegex("""<linearGradient id="([^"]+)"[^>]*><stop[^>]*? stop-color="([^"]+)""")]
    private static partial Regex Shade();

    [GeneratedRegex("<stop[^>]*>")]
    private static partial Regex Stop();
}
