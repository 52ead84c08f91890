using System.Collections.Concurrent;
using System.Text.Json;

namespace Quorvin.Engine;

/// A text style from the theme: "body", "title", "button", "numberL". Some have their own colors and outline, such as the golden
/// digits of scores.
public sealed record TextStyle(string Font, float Size, float Line, float LetterSpacing, Fill? Fill = null, Line? Outline = null)
{
    static readonly ConcurrentDictionary<string, TextStyle> Known = [];

    /// The default style, also used if the theme is missing.
    public static readonly TextStyle Body = Theme.Find("type.body") == null ? new("text", 20, 32, 0) : Parse("body");

    public static TextStyle Parse(string name)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        string path = "type." + name;
        if (Theme.Find(path) is not { ValueKind: JsonValueKind.Object } token) throw new FormatException($"there is no text style '{name}'");
        string? Word(string value) => token.TryGetProperty(value, out var found) ? found.GetString() : null;
        float size = Theme.Number(path + ".size", 20);
        return Known[name] = new(Word("font") ?? "text", size, Theme.Number(path + ".line", size * 1.3f), Theme.Number(path + ".letterSpacing"),
            Word("fill") is { } fill ? Quorvin.Engine.Fill.Parse(fill) : null, Word("outline") is { } outline ? Quorvin.Engine.Line.Parse(outline) : null);
    }
}
