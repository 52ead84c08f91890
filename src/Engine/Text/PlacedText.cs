using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The lines of a text in a box, with the position of every character.
sealed class PlacedText
{
    const float LeastSize = 1;      // smaller text would be unreadable, and a box without room would have no size

    // Text that would have to shrink below this on one line is put on two narrow lines instead, if it gets this much larger.
    const float LeastOnOneLine = 0.78f, WorthFolding = 1.12f, CloseLines = 1.1f, ShareOfBox = 0.84f;

    // Japanese text stays on one line if it only shrinks this little.
    const float HardlyLonger = 0.87f;

    // A single line is condensed to this width before it shrinks, so that the names in a list keep the same size.
    const float Narrowest = 0.86f;

    readonly ShapedText text;
    readonly List<Range> lines = [];
    readonly List<SKPoint> starts = [];

    public PlacedText(ShapedText text, TextForm form, Vector2 box)
    {
        (this.text, Box) = (text, box);
        if (!form.Wrap && form.Shrink < 1 && LineBreaks.Find(text, float.MaxValue, lines) * form.Size is var whole && whole > box.X)
            Narrow = Math.Max(Narrowest, box.X / whole);
        Size = FittingSize(form, box);
        if (!form.Wrap && Size * Narrow < form.Size * LeastOnOneLine && text.Plain.AsSpan().Trim().Contains(' ')) (Size, form) = Fold(form);
        float line = form.LineHeight * Size, capital = form.CapHeight * Size;
        if (form.Truncate && Math.Max(0, (int)((box.Y + 0.5f) / line)) is var fitting && lines.Count > fitting)
            lines.RemoveRange(fitting, lines.Count - fitting);
        float height = (lines.Count - 1) * line;
        // Centered by the capital letters, because the line box would be too high.
        float baseline = form.Vertical switch
        {
            Down.Top => (line + capital) / 2,
            Down.Middle => (box.Y - height + capital) / 2,
            _ => box.Y - height - (line - capital) / 2,
        };
        foreach (var range in lines)
        {
            PlaceLine(range, form.Align, baseline, line);
            baseline += line;
        }
        Overflow = Math.Max(0, (height + line - box.Y) / 2);
        foreach (var place in Places) Overflow = Math.Max(Overflow, Math.Max(-place.Box.Left, place.Box.Right - box.X));
    }

    public Vector2 Box { get; }

    /// The font size after shrinking.
    public float Size { get; }

    /// The condensed width of the letters, as a share of their normal width.
    public float Narrow { get; private set; } = 1;

    /// How far it extends beyond the box.
    public float Overflow { get; }

    /// Only visible characters, like <see cref="Places"/>.
    public List<Glyph> Glyphs { get; } = [];
    public List<SKPoint> Origins { get; } = [];
    public List<GlyphPlace> Places { get; } = [];

    (float Size, TextForm Form) Fold(TextForm form)
    {
        var folded = form with { Wrap = true, LineHeight = Math.Min(form.LineHeight, CloseLines) };
        float narrow = Narrow;
        Narrow = 1;
        float size = FittingSize(folded, Box with { Y = Box.Y * ShareOfBox });
        if (lines.Count == 2 && size >= Size * narrow * WorthFolding && size > form.Size * form.Shrink) return (size, folded);
        Narrow = narrow;
        return (FittingSize(form, Box), form);
    }

    float FittingSize(TextForm form, Vector2 box)
    {
        box.X /= Narrow;
        float size = form.Size, least = Math.Max(LeastSize, size * form.Shrink);
        if (form.Wrap && form.Shrink < 1 && !text.Plain.AsSpan().Trim().Contains(' '))
        {
            float whole = LineBreaks.Find(text, float.MaxValue, lines) * size;
            if (lines.Count == 1 && whole > box.X && box.X >= whole * HardlyLonger) size = Math.Max(least, size * box.X / whole);
        }
        while (true)
        {
            float line = form.LineHeight * size;
            float widest = LineBreaks.Find(text, form.Wrap ? box.X / size : float.MaxValue, lines, form.KeepPhrases, (int)((box.Y + 0.5f) / line)) * size;
            if (size <= least || widest <= box.X + 0.5f && lines.Count * line <= box.Y + 0.5f && !LineBreaks.CutWord(text, lines))
                return size;
            size = Math.Max(least, size * 0.96f);
        }
    }

    void PlaceLine(Range range, Across align, float baseline, float height)
    {
        var (first, count) = range.GetOffsetAndLength(text.Glyphs.Count);
        float length = 0, solid = 0;        // solid: without spaces at the end
        for (int i = first; i < first + count; i++)
        {
            length += text.Glyphs[i].Advance * Size * Narrow;
            if (!IsBlank(text.Glyphs[i])) solid = length;
        }
        float x = align switch { Across.Left => 0, Across.Center => (Box.X - solid) / 2, _ => Box.X - solid };
        starts.Add(new(x, baseline));
        for (int i = first; i < first + count; i++)
        {
            var glyph = text.Glyphs[i];
            float width = glyph.Advance * Size * Narrow;
            if (!IsBlank(glyph))
            {
                Glyphs.Add(glyph);
                Origins.Add(new(x, baseline));
                Places.Add(new(text.Plain[glyph.Index], SKRect.Create(x, baseline - (height + glyph.Face.CapHeight * Size) / 2, width, height), glyph.Index));
            }
            x += width;
        }
    }

    bool IsBlank(in Glyph glyph) => char.IsWhiteSpace(text.Plain[glyph.Index]);

    /// The upper end of the text cursor before a character, or after the last one.
    public Vector2 MarkAt(int character)
    {
        for (int line = lines.Count - 1; line >= 0; line--)
        {
            var (first, count) = lines[line].GetOffsetAndLength(text.Glyphs.Count);
            if (line > 0 && (first < text.Glyphs.Count ? text.Glyphs[first].Index : text.Plain.Length) > character) continue;
            float x = starts[line].X;
            for (int i = first; i < first + count && text.Glyphs[i].Index < character; i++) x += text.Glyphs[i].Advance * Size * Narrow;
            return new(x, starts[line].Y - Size);
        }
        return Vector2.Zero;
    }

    /// The character whose left edge is closest to a point.
    public int CharacterAt(Vector2 point)
    {
        var (nearest, least) = (0, float.MaxValue);
        for (int i = 0; i <= text.Plain.Length; i++)
        {
            var mark = MarkAt(i);
            float distance = Math.Abs(mark.X - point.X) + 3 * Math.Abs(mark.Y + Size / 2 - point.Y);
            if (distance < least) (nearest, least) = (i, distance);
        }
        return nearest;
    }
}
