using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quorvin.Engine;

/// Text that wraps in its box. "<color=#ff0000>" and "</color>" color a part of it.
public partial class Text : Visual, IMeasured
{
    static readonly SKColor Ink = Theme.Find("color.ink.text") == null ? SKColors.Black : Theme.Color("ink.text");

    // Created when first drawn, because most texts are only parts of templates.
    SKPaint Inside => field ??= new() { IsAntialias = true };
    SKPaint Edge => field ??= new() { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round };
    readonly List<Range> measured = [];
    ShapedText? shaped;
    PlacedText? placed;
    TextRuns? runs;
    int drawn;              // the number of glyphs in the runs
    string? key;

    public Text() => (Color, Target) = (Ink, false);

    /// The displayed text. Setting it replaces a text by key.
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

    /// Replaces the size of the style.
    [Layout] public float FontSize { get; set => Replace(ref field, value); }
    [Layout] public float LineSpacing { get; set => Replace(ref field, value); } = 1;
    [Layout] public bool Bold { get; set => Reshape(ref field, value); }
    [Layout] public bool Italic { get; set => Replace(ref field, value); }
    [Layout] public Across Align { get; set => Replace(ref field, value); }
    [Layout] public Down Vertical { get; set => Replace(ref field, value); } = Down.Middle;

    /// If false, color tags are shown as text.
    [Layout] public bool Tags { get; set => Reshape(ref field, value); } = true;

    /// Shows 30000 as 30,000.
    [Layout] public bool Grouped { get; set => Reshape(ref field, value); }
    [Layout] public bool Wrap { get; set => Replace(ref field, value); } = true;

    /// Prefers an additional line to a break within a Japanese phrase.
    [Layout] public bool KeepPhrases { get; set => Replace(ref field, value); }

    /// Leaves out lines that don't fit into the box.
    [Layout] public bool Truncate { get; set => Replace(ref field, value); }

    /// Shrinks the text to fit its box, down to this share of its size.
    [Layout] public float Shrink { get; set => Replace(ref field, value); } = 1;

    /// A line behind the letters; half of it is outside of them.
    [Layout] public Line? Outline { get; set => Set(ref field, value); }

    /// Draws the letters a second time behind everything, in one color.
    [Layout] public TextShadow? Shadow { get; set => Set(ref field, value); }

    /// The number of visible characters, without spaces; all if negative.
    [Layout] public int Visible { get; set => Set(ref field, value); } = -1;

    /// Every visible character with its position, for effects that count or follow them.
    public IReadOnlyList<GlyphPlace> Glyphs => PlacedIn(Rect.Size).Places;

    /// How far it would extend beyond a box of that size after shrinking.
    public float OverflowIn(Vector2 box) => PlaceIn(box).Overflow;

    /// The font size after shrinking.
    public float ShownSize => PlacedIn(Rect.Size).Size;

    /// The upper end of the text cursor before a character, or after the last one, in the box with y downwards.
    public Vector2 MarkAt(int character) => PlacedIn(Rect.Size).MarkAt(character);

    /// The character whose left edge is closest to a point of the box.
    public int CharacterAt(Vector2 point) => PlacedIn(Rect.Size).CharacterAt(point);

    string Font => Bold && Style.Font == "text" ? "label" : Style.Font;
    float FullSize => FontSize > 0 ? FontSize : Style.Size;
    float LineHeight => Style.Line / Style.Size * LineSpacing;
    ShapedText Shaped => shaped ??= new(Grouped ? Thousands.Replace(Value, ",") : Value, Fonts.Get(Font), Style.LetterSpacing / Style.Size, Tags);

    // Not inside a color tag.
    [GeneratedRegex("(?<=[0-9])(?=([0-9]{3})+(?![0-9]))(?![^<]*>)")]
    private static partial Regex Thousands { get; }

    /// The height depends on the current width of the text.
    public SizeWish Measure(Axis axis)
    {
        float size = FullSize;
        if (axis == Axis.X) return new(0, MathF.Ceiling(LineBreaks.Find(Shaped, float.MaxValue, measured) * size));
        LineBreaks.Find(Shaped, Wrap ? Rect.Width / size : float.MaxValue, measured, KeepPhrases);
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
        placed = null;
        SetSized(ref value, next);
    }

    PlacedText PlacedIn(Vector2 box)
    {
        if (placed != null && placed.Box == box) return placed;
        drawn = -1;
        return placed = PlaceIn(box);
    }

    PlacedText PlaceIn(Vector2 box)
    {
        float capital = Fonts.Get(Font).FirstOrDefault()?.CapHeight ?? 0;
        return new(Shaped, new(FullSize, LineHeight, capital, Align, Vertical, Wrap, KeepPhrases, Truncate, Shrink), box);
    }

    protected internal override float Bleed
    {
        get
        {
            var text = PlacedIn(Rect.Size);
            return text.Size / 2 + text.Overflow + ((Outline ?? Style.Outline)?.Width ?? 0) + (Shadow?.By.Length() ?? 0);
        }
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var text = PlacedIn(size);
        int count = Visible < 0 ? text.Glyphs.Count : Math.Min(Visible, text.Glyphs.Count);
        if (count == 0) return;
        if (runs == null || drawn != count) MakeRuns(text, count);
        alpha *= Color.Alpha / 255f;
        if (Shadow is { } shadow)
        {
            Inside.Color = shadow.Color.Faded(alpha);
            runs!.Draw(canvas, Inside, new(shadow.By.X, shadow.By.Y));
        }
        if ((Outline ?? Style.Outline) is { } outline)
        {
            (Edge.Color, Edge.StrokeWidth) = (outline.Color.Faded(alpha), outline.Width);
            runs!.Draw(canvas, Edge);
        }
        if (Style.Fill == null) runs!.Draw(canvas, Inside, color: Color.WithAlpha(255), alpha: alpha);
        else
        {
            // For the height of the capital letters.
            var letters = text.Places[0].Box;
            letters.Inflate(0, (text.Glyphs[0].Face.CapHeight * text.Size - letters.Height) / 2);
            Style.Fill.Prepare(Inside, letters, alpha);
            runs!.Draw(canvas, Inside);
            Inside.Shader = null;
        }
    }

    void MakeRuns(PlacedText text, int count)
    {
        runs?.Dispose();
        (runs, drawn) = (new(text, count, Italic), count);
    }
}
