namespace Quorvin.Engine;

/// The theme's fonts by their role: "text", "label", "number", "sport".
static class Fonts
{
    static readonly Dictionary<string, FontFace?> Faces = [];
    static readonly Dictionary<string, FontFace[]> Lists = [];

    /// The font of a role with others behind it, for characters that it lacks. Empty when no font can be read at all.
    public static FontFace[] Get(string role)
    {
        if (!Lists.TryGetValue(role, out var list))
            Lists[role] = list = [.. new[] { role, "label", "text" }.Distinct().Select(Face).OfType<FontFace>()];
        return list;
    }

    static FontFace? Face(string role)
    {
        if (Faces.TryGetValue(role, out var face)) return face;
        string? file = Theme.Find($"font.{role}.file")?.GetString();
        if (file == null) Log.Error($"The theme has no font '{role}'");
        return Faces[role] = file == null ? null : FontFace.Read("art/ui/" + file);
    }
}
