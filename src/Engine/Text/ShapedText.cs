/*
 * Turns marked text into glyphs whose advances are shares of the font size, all within the
 * constructor. Color tags cut the text into parts; Add appends each part to the plain text and
 * splits it into runs of one font and direction for shaping. A glyph's index points into Plain,
 * not into the marked text.
 */
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.Engine;

/// A text without its color tags, as glyphs independent of size and width.
sealed partial class ShapedText
{
    readonly FontFace[] faces;
    readonly float letterSpacing;
    readonly StringBuilder plain = new();

    public ShapedText(string marked, FontFace[] faces, float letterSpacing, bool tags)
    {
        (this.faces, this.letterSpacing) = (faces, letterSpacing);
        // The null at the bottom means no color of its own. It is never popped, so a stray closing
        // tag does no harm.
        var colors = new Stack<SKColor?>();
        colors.Push(null);
        int from = 0;
        if (tags && marked.Contains('<'))
            foreach (Match tag in ColorTag().Matches(marked))
            {
                Add(marked[from..tag.Index], colors.Peek());
                from = tag.Index + tag.Length;
                // An unknown color repeats the current one, so that its closing tag has an entry
                // to pop.
                if (tag.Groups[1].Success) colors.Push(ColorOf(tag.Groups[1].Value) ?? colors.Peek());
                else if (colors.Count > 1) colors.Pop();
            }
        Add(marked[from..], colors.Peek());
        Plain = plain.ToString();
    }

    [GeneratedRegex("""<color=['"]?([^>'"]+)['"]?>|</color>""", RegexOptions.IgnoreCase)]
    private static partial Regex ColorTag();

    public string Plain { get; }
    public List<Glyph> Glyphs { get; } = [];

    /// "#dda", "#RRGGBB", "#RRGGBBAA", a color of the theme or a common name. Unknown names are ignored.
    static SKColor? ColorOf(string name)
    {
        // Skia reads nine characters as #AARRGGBB, but here alpha comes last.
        if (name.Length != 9 && SKColor.TryParse(name, out var color)) return color;
        try { return Theme.Color(name); }
        catch (Exception e) when (e is FormatException or ArgumentException) { return CommonColors.Find(name); }
    }

    // Adds the text in pieces that one font can draw in one direction.
    void Add(string part, SKColor? color)
    {
        int before = plain.Length;
        plain.Append(part);
        // Without fonts there are no glyphs, but Plain is still complete.
        if (faces.Length == 0) return;
        for (int start = 0, end; start < part.Length; start = end)
        {
            var (face, leftwards) = (FaceOf(part, start), IsLeftwards(part, start));
            // A low surrogate stays with the character it completes.
            for (end = start + 1; end < part.Length
                && (char.IsLowSurrogate(part[end]) || FaceOf(part, end) == face && IsLeftwards(part, end) == leftwards); end++) { }
            var (run, at) = (part[start..end], before + start);
            // Control characters such as line breaks keep a glyph, but without width.
            face.Shape(run, (index, id, advance) => Glyphs.Add(new(at + index, id, face, run[index] < ' ' ? 0 : advance + letterSpacing, color)));
        }
    }

    FontFace FaceOf(string text, int at)
    {
        int character = Rune.TryGetRuneAt(text, at, out var rune) ? rune.Value : text[at];
        if (character <= ' ' || faces[0].Has(character)) return faces[0];
        return Array.Find(faces, face => face.Has(character)) ?? Fonts.ForForeign(character) ?? faces[0];
    }

    // Hebrew and Arabic, including the spaces between their words.
    static bool IsLeftwards(string text, int at)
    {
        // A space takes the direction of its neighbors: leftwards between two Hebrew words, but
        // not between Hebrew and Latin or at either end of the part.
        int before = at, after = at;
        while (before > 0 && text[before] == ' ') before--;
        while (after < text.Length - 1 && text[after] == ' ') after++;
        return IsLeftwards(text[before]) && IsLeftwards(text[after]);
    }

    static bool IsLeftwards(char c) => c is >= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFE';
}
