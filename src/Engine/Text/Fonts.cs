using System.Collections.Concurrent;

namespace Quorvin.Engine;

/// The theme's fonts by their role: "text", "label", "number", "sport".
static class Fonts
{
    static readonly ConcurrentDictionary<string, FontFace?> Faces = [];
    static readonly ConcurrentDictionary<string, FontFace[]> Lists = [];

    /// The font of a role with others behind it, for characters that it lacks. Empty when no font can be read at all.
    public static FontFace[] Get(string role) => Lists.GetOrAdd(role, static role =>
        [.. new[] { role, "label", "text" }.Distinct().Select(name => Faces.GetOrAdd(name, Read)).OfType<FontFace>()]);

    static FontFace? Read(string role)
    {
        if (Theme.Find($"font.{role}.file")?.GetString() is { } file) return FontFace.Read("art/ui/" + file);
        Log.Error($"The theme has no font '{role}'");
        return null;
    }
}
