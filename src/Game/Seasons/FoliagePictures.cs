using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.Seasons;

/// Maps and fields with trees in spring blossom or autumn colors, and the school ground in spring. They are made from the summer pictures.
sealed partial class FoliagePictures : IContentSource
{
    // The treetops are above these heights: behind the fence of a field, and beside the school above its hedge.
    const float FenceTop = 240, HedgeTop = 420;

    // The range of greens that trees have. They are bluish at night.
    static readonly (float Darkest, float Brightest, float Bluest) Greens = (25, 62, 172), GreensAtNight = (17, 34, 212);

    /// From the shadows inside a treetop to its sunny parts.
    static readonly Dictionary<Season, SKColor[]> Shades = new()
    {
        [Season.Spring] = [new(0xC9, 0x6A, 0x95), new(0xEE, 0x96, 0xB7), new(0xFA, 0xBF, 0xD3), new(0xFF, 0xE3, 0xEC)],
        [Season.Autumn] = [new(0x9A, 0x3A, 0x35), new(0xC9, 0x54, 0x38), new(0xE5, 0x82, 0x45), new(0xF7, 0xB6, 0x5C)],
    };

    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        if (!ContentFiles.Sources.Any(source => source is FoliagePictures)) ContentFiles.Sources = ContentFiles.Sources.Add(new FoliagePictures());
    }

    public Stream? Open(string path)
    {
        if (Name().Match(path) is not { Success: true } name
            || ContentFiles.Read($"{name.Groups["place"]}{name.Groups["sky"]}.svg") is not { } drawing) return null;
        var season = Enum.Parse<Season>(name.Groups["season"].Value, ignoreCase: true);
        Func<string, string>? repaint = null;
        if (name.Groups["trees"].Success && Shades.TryGetValue(season, out var shades))
        {
            string sky = name.Groups["sky"].Value;
            var (light, greens) = (SkyLight.Of(sky), sky == ".night" ? GreensAtNight : Greens);
            bool isRow = name.Groups["row"].Success;        // contains nothing else
            float foot = name.Groups["school"].Success ? HedgeTop : FenceTop;
            repaint = part => isRow || IsCrown(part, foot)
                ? SeasonMarks.Color().Replace(part, color => Turn(SKColor.Parse(color.Value), greens, shades, light)) : part;
        }
        return new MemoryStream(Encoding.UTF8.GetBytes(SeasonMarks.Apply(Encoding.UTF8.GetString(drawing), season, repaint)));
    }

    static bool IsCrown(string part, float foot) =>
        Crown().Match(part) is { Success: true } crown && float.Parse(crown.Groups["y"].ValueSpan, CultureInfo.InvariantCulture) < foot;

    /// Replaces a green, but keeps its relative brightness.
    static string Turn(SKColor leaf, (float Darkest, float Brightest, float Bluest) greens, SKColor[] shades, SKColor light)
    {
        leaf.ToHsl(out float hue, out float strength, out float brightness);
        if (hue < 55 || hue > greens.Bluest || strength < 8) return leaf.ToString();
        float place = Math.Clamp((brightness - greens.Darkest) / (greens.Brightest - greens.Darkest), 0, 1) * (shades.Length - 1);
        var shade = shades[(int)MathF.Round(place)];
        return $"#{shade.Red * light.Red / 255:X2}{shade.Green * light.Green / 255:X2}{shade.Blue * light.Blue / 255:X2}";
    }

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex("""
        (?x)^(?<place>art/ui/backgrounds/(?:
            practice-grounds|town-map(?:-\w+)?
            |(?<trees>match-ground-(?:\d|city|temple)|(?<row>behind-plate-trees)|(?<school>school-ground(?=-spring)))
        ))-(?<season>spring|summer|autumn)(?<sky>\.\w+)?\.svg$
        """)]
    private static partial Regex Name();

    /// Treetops are drawn as many circles.
    [GeneratedRegex("""d="M-?[\d.]+ (?<y>\d+(?:\.\d+)?)(?:a[^a"]+){6,}""")]
    private static partial Regex Crown();
}
