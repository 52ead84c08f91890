using SkiaSharp;

namespace Quorvin.Characters;

/// The color names of the kit. Parts store them as numbers, and every person has a table of her own colors.
sealed class Palette(KitRules.PaletteList lists)
{
    readonly Dictionary<string, int> names =
        new[] { lists.Team, lists.Hair, lists.Eye, lists.Skin, lists.Accent }.SelectMany(kind => kind.Values).Prepend(lists.Fixed)
            .SelectMany(list => list.Keys).Distinct().Select((name, number) => (name, number)).ToDictionary(n => n.name, n => n.number);

    /// Accepts "{hair}" and "#ffffff".
    public Ink Ink(string text)
    {
        if (!text.StartsWith('{')) return new(-1, SKColor.Parse(text));
        return names.TryGetValue(text[1..^1], out int name) ? new(name, default) : throw new FormatException($"there is no color {text}");
    }

    public SKColor[] Mix(Look look, string team)
    {
        var colors = new SKColor[names.Count];
        foreach (var list in new[] { lists.Fixed, lists.Team[team], lists.Hair[look.Hair], lists.Eye[look.Eye], lists.Skin[look.Skin],
            lists.Accent[look.Accent] })
            foreach (var (name, color) in list) colors[names[name]] = SKColor.Parse(color);
        return colors;
    }
}
