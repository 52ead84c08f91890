using System.Collections.Concurrent;
using SkiaSharp;

namespace Quorvin.Engine;

/// The theme's fonts by role: "text", "label", "number", "sport".
static class Fonts
{
    static readonly ConcurrentDictionary<string, FontFace?> Faces = [];
    static readonly ConcurrentDictionary<string, FontFace[]> Lists = [];
    static readonly ConcurrentDictionary<int, FontFace?> Foreign = [];

    /// The font for a role, followed by others for missing characters. Empty if no font can be read at all.
    public static FontFace[] Get(string role) => Lists.GetOrAdd(role, static role =>
        [.. new[] { role, "label", "text" }.Distinct().Select(name => Faces.GetOrAdd(name, Read)).OfType<FontFace>()]);

    /// Players may write their names in any script. If no font has a character, the system's font shows a box for it.
    public static FontFace? ForForeign(int character) => Foreign.GetOrAdd(character, static character =>
    {
        if (Foreign.Values.FirstOrDefault(face => face?.Has(character) == true) is { } known) return known;
        var fonts = SKFontManager.Default;
        // Not every system can tell which of its fonts has a character.
        using var found = fonts.MatchCharacter(character)
            ?? fonts.FontFamilies.Select(family => fonts.MatchFamily(family)).FirstOrDefault(font => new SKFont(font).ContainsGlyph(character));
        var font = found ?? SKTypeface.CreateDefault();
        return Faces.GetOrAdd($"{font.FamilyName} of the system", _ => FontFace.Of(font));
    });

    static FontFace? Read(string role)
    {
        if (Theme.Find($"font.{role}.file")?.GetString() is { } file) return FontFace.Read("art/ui/" + file);
        Log.Error($"The theme has no font '{role}'");
        return null;
    }
}
