using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.GUI;

/// Finds out where the words of a text stand.
public static partial class TextGuideRectCalculator
{
    [GeneratedRegex("<.*?>")]
    private static partial Regex Tag { get; }

    /// One box for each line that the characters stand on, in the text's own box: from the upper left, y downwards.
    /// The places count the characters without tags.
    public static List<SKRect> GetWordRects(Text text, int startCharIdx, int endCharIdx)
    {
        string plain = Tag.Replace(text.Value, "");
        var glyphs = text.Glyphs;
        int glyph = plain.Take(startCharIdx).Count(character => !char.IsWhiteSpace(character));
        var rects = new List<SKRect>();
        for (int i = startCharIdx; i <= endCharIdx && i < plain.Length && glyph < glyphs.Count; i++)
        {
            if (char.IsWhiteSpace(plain[i])) continue;
            var box = glyphs[glyph++].Box;
            if (rects.Count > 0 && box.Top < rects[^1].MidY) rects[^1] = SKRect.Union(rects[^1], box);
            else rects.Add(box);
        }
        return rects;
    }
}
