/*
 * Answers requests for winter backgrounds by repainting the summer SVG as text. Open takes place
 * and sky from the path and reads two drawings, the one for that sky and the one without a sky
 * suffix. ColoursOf takes the colours from the second, so that what lies under snow is the same in
 * any light, and Cover repaints the first. Outdoors, the lower part and the gradients turn pale
 * and heaps of snow are added; indoors, only paths that start within the window change.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.TownMap;

/// Fields in winter, made from their pictures of summer: trees and hills lie under snow, the field is cleared and its grass is pale.
/// From a room one sees them through its window.
sealed partial class WinterPictures : IContentSource
{
    const string Folder = "art/ui/backgrounds/";
    const float FenceTop = 246, Horizon = 262, FenceFoot = 289;
    const float Snow = 212, Straw = 54;

    /// <summary>
    /// Outdoors, a path that starts in here keeps its colours, even if it is green.
    /// </summary>
    static readonly SKRect Scoreboard = new(495, 20, 790, Horizon);

    /// Where what grows outside begins.
    static readonly Dictionary<string, SKRect> Windows = new()
    {
        ["clubroom"] = new(380, 66, 810, Horizon), ["clubroom-wide"] = new(380, 66, 810, Horizon), ["classroom"] = new(-2300, 314, 110, 346),
        ["corridor"] = new(-700, 330, 560, 378), ["clinic"] = new(690, 200, 710, 220), ["broadcasting-room"] = new(-1, 56, 530, 170),
    };

    // What was shovelled to the fence.
    static readonly string Heaps = $"M-1280 {FenceFoot}{string.Concat(Enumerable.Repeat("q16 -9 34 -1q12 -5 26 1", 64))}v4h-3840z";

    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        // Keeps a second run from adding the source twice.
        if (!ContentFiles.Sources.Any(source => source is WinterPictures)) ContentFiles.Sources = ContentFiles.Sources.Add(new WinterPictures());
    }

    public Stream? Open(string path)
    {
        // For example, "stadium-winter.night.svg" in this folder gives the place "stadium" and the
        // sky ".night". Other paths get null.
        if (Name().Match(path) is not { Success: true } name) return null;
        var (place, sky) = (name.Groups[1].Value, name.Groups[2].Value);
        if (Read(place + sky) is not { } drawing || Read(place) is not { } byDay) return null;
        SKRect? window = Windows.TryGetValue(place, out var view) ? view : null;
        return new MemoryStream(Encoding.UTF8.GetBytes(Cover(drawing, ColoursOf(byDay), window, LightOf(sky))));
    }

    public IEnumerable<string> List(string folder) => [];

    /// <summary>
    /// These names lack "-winter", so Name refuses them if the request comes back to this source,
    /// and Open cannot call itself without end.
    /// </summary>
    static string? Read(string name) => ContentFiles.Read($"{Folder}{name}.svg") is { } file ? Encoding.UTF8.GetString(file) : null;

    /// What snow looks like under this sky.
    static SKColor LightOf(string sky) => SKColor.Parse(sky switch
    {
        ".rain" => "#A3B0BF", ".cloudy" => "#DBE2E9", ".afternoon" => "#FFEFD9", ".evening" => "#EDBFA8", ".night" => "#687FB5", _ => "#FFFFFF",
    });

    /// By shapes, which are the same under every sky. Of several colours the first.
    static Dictionary<string, SKColor> ColoursOf(string drawing)
    {
        // Keys have the form used in a fill: a gradient with the id "a" is stored as "url(#a)",
        // with the colour of its first stop. Ids have to be unique, because ToDictionary throws on
        // duplicates.
        var shades = Shade().Matches(drawing).ToDictionary(shade => $"url(#{shade.Groups[1]})", shade => shade.Groups[2].Value);
        var colours = new Dictionary<string, SKColor>();
        // Paths without a fill, or with one that is no colour, such as "none", are left out and so
        // never get snow.
        foreach (var part in Part().Matches(drawing).Where(part => part.Groups["fill"].Success))
            if (SKColor.TryParse(shades.GetValueOrDefault(part.Groups["fill"].Value, part.Groups["fill"].Value), out var colour))
                colours.TryAdd(part.Groups["shape"].Value, colour);
        return colours;
    }

    static string Cover(string drawing, Dictionary<string, SKColor> byDay, SKRect? window, SKColor light)
    {
        string covered = Part().Replace(drawing, part =>
        {
            // The starting point stands for the whole path: a shape that begins outside the window
            // stays unchanged even if it reaches into it.
            var at = new SKPoint(Number(part, "x"), Number(part, "y"));
            if (window is { } view && !view.Contains(at)) return part.Value;
            if (window == null && at.Y >= FenceTop) return Colour().Replace(part.Value, Pale);
            return (window != null || !Scoreboard.Contains(at)) && byDay.TryGetValue(part.Groups["shape"].Value, out var colour) && Grows(colour)
                ? part.Value.Replace($"fill=\"{part.Groups["fill"]}\"", $"fill=\"{Under(colour, light)}\"", StringComparison.Ordinal)
                : part.Value;
        });
        // Gradients are shared by the whole drawing, so they are left alone when a room is part of
        // it. The heaps go in just before the closing tag, because SVG paints later elements on
        // top.
        return window != null ? covered : Stop().Replace(covered, stop => Colour().Replace(stop.Value, colour => Pale(colour)))
            .Replace("</svg>", $"<path d=\"{Heaps}\" fill=\"{Under(SKColors.White, light)}\"/></svg>", StringComparison.Ordinal);
    }

    static float Number(System.Text.RegularExpressions.Match part, string name) => float.Parse(part.Groups[name].ValueSpan, CultureInfo.InvariantCulture);

    /// Leaves and blossoms.
    static bool Grows(SKColor colour)
    {
        // Hue is in degrees, strength in percent. A leaf of #4C9A3A has a hue of about 109 and a
        // strength of about 45, so it counts; greyish colours do not.
        colour.ToHsl(out float hue, out float strength, out _);
        return strength > 10 && hue is >= 55 and <= 172 || strength > 20 && hue is >= 300 and <= 349;
    }

    static string Under(SKColor colour, SKColor light)
    {
        colour.ToHsl(out _, out _, out float brightness);
        // Darker shapes get darker snow, so their shading stays visible: a brightness of 0 becomes
        // 60, 30 becomes 78, and 60 or more becomes 96. Multiplying by the light then tints it;
        // white light changes nothing.
        var snow = SKColor.FromHsl(Snow, 38, 60 + 36 * Math.Min(1, brightness / 60));
        return Text(new((byte)(snow.Red * light.Red / 255), (byte)(snow.Green * light.Green / 255), (byte)(snow.Blue * light.Blue / 255)));
    }

    /// Grass that has not grown for weeks, and a sky with a low sun.
    static string Pale(System.Text.RegularExpressions.Match text)
    {
        // Grass with strength 50 and brightness 40 becomes straw with 30 and 48. A strong blue of
        // brightness 60 rises to 69. Other colours pass unchanged.
        SKColor.Parse(text.Value).ToHsl(out float hue, out float strength, out float brightness);
        return hue is >= 55 and <= 136 && strength > 8 ? Text(SKColor.FromHsl(Straw, strength * 0.6f, brightness + 8))
            : hue is >= 190 and <= 225 && strength > 50 ? Text(SKColor.FromHsl(hue, strength * 0.62f, brightness + 0.3f * (90 - brightness)))
            : text.Value;
    }

    static string Text(SKColor colour) => $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";

    [GeneratedRegex(@"^art/ui/backgrounds/(match-ground-(?:\d|city|harbour|snow|temple)|stadium|clubroom(?:-wide)?|classroom|corridor|clinic|broadcasting-room)-winter(\.\w+)?\.svg$")]
    private static partial Regex Name();

    /// <summary>
    /// A fill is only found behind the d attribute, and the shape has to begin with an absolute M,
    /// whose numbers become x and y.
    /// </summary>
    [GeneratedRegex("""<path[^>]*? d="(?<shape>M(?<x>-?[\d.]+)[ ,]?(?<y>-?[\d.]+)[^"]*)"(?:[^>]*? fill="(?<fill>[^"]*)")?[^>]*>""")]
    private static partial Regex Part();

    [GeneratedRegex("""<linearGradient id="([^"]+)"[^>]*><stop[^>]*? stop-color="([^"]+)""")]
    private static partial Regex Shade();

    [GeneratedRegex("<stop[^>]*>")]
    private static partial Regex Stop();

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();
}
