using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shaped text that wraps in its box. "<color=#ff0000>" and "</color>" colour a part of it.
public class Text : Visual, IMeasured
{
    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint edge = new() { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round };
    readonly List<Range> lines = [], measured = [];
    readonly List<SKPoint> starts = [];
    readonly List<(Glyph Glyph, SKPoint At)> placed = [];
    readonly List<GlyphPlace> places = [];
    readonly List<(SKTextBlob Blob, SKColor? Colour)> runs = [];
    ShapedText? shaped;
    Vector2? placedIn;
    float size;             // of the letters as they are placed
    int drawn = -1;         // how many glyphs the runs hold
    string? key;

    public Text()
    {
        Colour = Theme.Find("colour.ink.text") == null ? SKColors.Black : Theme.Colour("ink.text");
        Target = false;
    }

    /// What is shown; setting it takes the place of a text by key.
    [Layout] public string Value
    {
        get;
        set
        {
            key = null;
            Reshape(ref field, value ?? "");
        }
    } = "";

    /// The key of a text in the player's language.
    [Layout] public string? Key
    {
        get => key;
        set
        {
            if (value == null) return;
            Value = Texts.Get(value);
            key = value;
        }
    }

    [Layout] public TextStyle Style { get; set => Reshape(ref field, value); } = TextStyle.Body;

    /// Instead of the style's size.
    [Layout] public float FontSize { get; set => Replace(ref field, value); }
    [Layout] public float LineSpacing { get; set => Replace(ref field, value); } = 1;
    [Layout] public Across Align { get; set => Replace(ref field, value); }
    [Layout] public Down Vertical { get; set => Replace(ref field, value); } = Down.Middle;

    /// Off: shows colour tags as they are written.
    [Layout] public bool Tags { get; set => Reshape(ref field, value); } = true;
    [Layout] public bool Wrap { get; set => Replace(ref field, value); } = true;

    /// Shrinks the text until it fits its box, down to this share of its size.
    [Layout] public float Shrink { get; set => Replace(ref field, value); } = 1;

    /// A line behind the letters, half of it outside of them.
    [Layout] public Line? Outline { get; set => Set(ref field, value); }

    /// The letters once more behind everything, in one colour.
    public TextShadow? Shadow { get; set => Set(ref field, value); }

    /// The number of characters shown, without blanks; below zero all.
    [Layout] public int Visible { get; set => Set(ref field, value); } = -1;

    float FullSize => FontSize > 0 ? FontSize : Style.Size;
    float LineHeight => Style.Line / Style.Size * LineSpacing;
    ShapedText Shaped => shaped ??= new(Value, Fonts.Get(Style.Font), Style.LetterSpacing / Style.Size, Tags);

    /// Every visible character with its place, for effects that count or follow them.
    public IReadOnlyList<GlyphPlace> Glyphs
    {
        get
        {
            PlaceIn(Rect.Size);
            return places;
        }
    }

    /// Where the writing mark stands before a character, or behind the last: the upper end in the box, y downwards.
    public Vector2 MarkAt(int character)
    {
        PlaceIn(Rect.Size);
        for (int line = lines.Count - 1; line >= 0; line--)
        {
            var (first, count) = lines[line].GetOffsetAndLength(Shaped.Glyphs.Count);
            if (line > 0 && (first < Shaped.Glyphs.Count ? Shaped.Glyphs[first].Index : Shaped.Plain.Length) > character) continue;
            float x = starts[line].X;
            for (int i = first; i < first + count && Shaped.Glyphs[i].Index < character; i++) x += Shaped.Glyphs[i].Advance * size;
            return new(x, starts[line].Y - size);
        }
        return Vector2.Zero;
    }

    /// The character whose left edge is nearest to a point of the box.
    public int CharacterAt(Vector2 point)
    {
        float Distance(int character) => MarkAt(character) is var mark ? Math.Abs(mark.X - point.X) + 3 * Math.Abs(mark.Y + size / 2 - point.Y) : 0;
        return Enumerable.Range(0, Shaped.Plain.Length + 1).MinBy(Distance);
    }

    /// The height follows the width that the text has at that moment.
    public SizeWish Measure(Axis axis)
    {
        float size = FullSize;
        if (axis == Axis.X) return new(0, MathF.Ceiling(LineBreaks.Find(Shaped, float.MaxValue, measured) * size));
        LineBreaks.Find(Shaped, Wrap ? Rect.Width / size : float.MaxValue, measured);
        return new(0, MathF.Ceiling(measured.Count * LineHeight * size));
    }

    void Reshape<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        shaped = null;
        Replace(ref value, next);
    }

    void Replace<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        placedIn = null;
        SetSized(ref value, next);
    }

    protected internal override float Bleed => size + (Outline?.Width ?? 0) + overflow;
    float overflow;

    public override void Draw(SKCanvas canvas, Vector2 box, float alpha)
    {
        PlaceIn(box);
        MakeRuns(Visible < 0 ? placed.Count : Math.Min(Visible, placed.Count));
        alpha *= Colour.Alpha / 255f;
        if (Shadow is { } shadow)
        {
            fill.Color = shadow.Colour.Faded(alpha);
            foreach (var (blob, _) in runs) canvas.DrawText(blob, shadow.By.X, shadow.By.Y, fill);
        }
        if (Outline != null)
        {
            (edge.Color, edge.StrokeWidth) = (Outline.Colour.Faded(alpha), Outline.Width);
            foreach (var (blob, _) in runs) canvas.DrawText(blob, 0, 0, edge);
        }
        foreach (var (blob, colour) in runs)
        {
            fill.Color = (colour ?? Colour.WithAlpha(255)).Faded(alpha);
            canvas.DrawText(blob, 0, 0, fill);
        }
    }

    void PlaceIn(Vector2 box)
    {
        if (placedIn == box) return;
        placedIn = box;
        drawn = -1;
        placed.Clear();
        places.Clear();
        starts.Clear();
        size = FittingSize(box);
        float line = LineHeight * size, height = (lines.Count - 1) * line;
        // Centred by the capitals, since the line box would sit too high.
        float capital = (Fonts.Get(Style.Font).FirstOrDefault()?.CapHeight ?? 0) * size;
        float baseline = Vertical switch
        {
            Down.Top => (line + capital) / 2,
            Down.Middle => (box.Y - height + capital) / 2,
            _ => box.Y - height - (line - capital) / 2,
        };
        foreach (var range in lines)
        {
            PlaceLine(range, box.X, baseline, line);
            baseline += line;
        }
        overflow = Math.Max(0, Math.Max(places.Count == 0 ? 0 : places.Max(g => Math.Max(g.Box.Right - box.X, -g.Box.Left)), height + line - box.Y));
    }

    float FittingSize(Vector2 box)
    {
        float size = FullSize, least = size * Shrink;
        while (true)
        {
            float widest = LineBreaks.Find(Shaped, Wrap ? box.X / size : float.MaxValue, lines) * size;
            if (size <= least || widest <= box.X + 0.5f && lines.Count * LineHeight * size <= box.Y + 0.5f) return size;
            size = Math.Max(least, size * 0.96f);
        }
    }

    void PlaceLine(Range range, float width, float baseline, float line)
    {
        var (first, count) = range.GetOffsetAndLength(Shaped.Glyphs.Count);
        float length = 0, solid = 0;
        for (int i = first; i < first + count; i++)
        {
            length += Shaped.Glyphs[i].Advance * size;
            if (!char.IsWhiteSpace(Shaped.Plain[Shaped.Glyphs[i].Index])) solid = length;
        }
        float x = Align switch { Across.Left => 0, Across.Center => (width - solid) / 2, _ => width - solid };
        starts.Add(new(x, baseline));
        for (int i = first; i < first + count; i++)
        {
            var glyph = Shaped.Glyphs[i];
            char character = Shaped.Plain[glyph.Index];
            if (!char.IsWhiteSpace(character))
            {
                placed.Add((glyph, new(x, baseline)));
                places.Add(new(character, SKRect.Create(x, baseline - (line + glyph.Face.CapHeight * size) / 2, glyph.Advance * size, line)));
            }
            x += glyph.Advance * size;
        }
    }

    // Neighbours of the same font and colour are drawn in one go.
    void MakeRuns(int count)
    {
        if (count == drawn) return;
        drawn = count;
        foreach (var (blob, _) in runs) blob.Dispose();
        runs.Clear();
        for (int i = 0, end; i < count; i = end)
        {
            var (face, colour) = (placed[i].Glyph.Face, placed[i].Glyph.Colour);
            for (end = i + 1; end < count && placed[end].Glyph.Face == face && placed[end].Glyph.Colour == colour; end++) { }
            using var font = new SKFont(face.Typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
            using var builder = new SKTextBlobBuilder();
            var run = placed[i..end];
            builder.AddPositionedRun([.. run.Select(g => g.Glyph.Id)], font, [.. run.Select(g => g.At)]);
            if (builder.Build() is { } blob) runs.Add((blob, colour));
        }
    }
}
