using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.GUI;

/// Finds the positions of words in a text.
public static partial class TextGuideRectCalculator
{
    [GeneratedRegex("</?color.*?>", RegexOptions.IgnoreCase)]
    private static partial Regex Tag { get; }

    /// One box for each line that contains the characters, relative to the upper left of the text, y downwards.
    /// <param name="marked">The text to which the indices refer: the same words, possibly with other tags.</param>
    public static List<SKRect> GetWordRects(Text text, string marked, int startCharIdx, int endCharIdx)
    {
        int first = startCharIdx - Tag.Matches(marked[..startCharIdx]).Sum(tag => tag.Length), last = first + endCharIdx - startCharIdx;
        var rects = new List<SKRect>();
        foreach (var (_, box, index) in text.Glyphs)
        {
            if (index < first || index > last) continue;
            if (rects.Count > 0 && box.Top < rects[^1].MidY) rects[^1] = SKRect.Union(rects[^1], box);
            else rects.Add(box);
        }
        return rects;
    }
}
