namespace Quorvin.Engine;

/// A text style from the theme: "body", "title", "button", "numberL".
public sealed record TextStyle(string Font, float Size, float Line, float LetterSpacing)
{
    static readonly Dictionary<string, TextStyle> Known = [];

    /// What a text has before anybody chooses; also when the theme is missing.
    public static readonly TextStyle Body = Theme.Find("type.body") == null ? new("text", 20, 32, 0) : Parse("body");

    public static TextStyle Parse(string name)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        string path = "type." + name;
        var font = Theme.Find(path + ".font") ?? throw new FormatException($"there is no text style '{name}'");
        float size = Theme.Number(path + ".size", 20);
        return Known[name] = new(font.GetString()!, size, Theme.Number(path + ".line", size * 1.3f), Theme.Number(path + ".letterSpacing"));
    }
}
