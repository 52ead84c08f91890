/*
 * Show stores the state of the button, and OnFrame moves lit and sunk towards it, calling Apply
 * until both arrive. Apply requests a redraw and adjusts the child face: its offsets, the padding
 * beside the seams, and the colors and styles of its contents. Draw paints the same state from the
 * back to the front: focus ring, shadow, rings, lip, face, gloss and seams. Both derive the
 * sinking from the same lip and sunk, so a change to one must be made in the other, or the texts
 * leave the painted face.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Quorvin.GUI;

/// The standard look of a button: a raised face with gloss and stitched seams, in the state of the button beside it.
/// The child object "face" sinks with it when pressed; its texts and icons get the matching color and stay between the seams.
public sealed class ButtonFace : Visual, IShowsLook
{
    const float Medium = 48, Seamed = 140, Ring = 3, HoverRing = 5, FocusGap = 7, FocusWidth = 4, StitchOutside = 4, StitchInside = 3;
    static readonly float HoverTime = Theme.Seconds("button.hover"), PressTime = Theme.Seconds("button.press"), ReleaseTime = Theme.Seconds("button.release");
    /// <summary>
    /// Shared by all buttons, so the theme is read once for each kind.
    /// </summary>
    static readonly Dictionary<string, Colors> Known = [];
    static readonly Shadow Resting = Shadow.Parse("button"), Lifted = new(Theme.Color("ink.navyDeep/30"), 4, 7);

    /// <summary>
    /// Reused for all shapes, so whoever sets a stroke or shader must reset it before the next
    /// fill.
    /// </summary>
    readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
    Look look;
    float lit, sunk;        // progress of the transitions to the hover and pressed states

    /// "primary", "secondary", "action" or "danger".
    [Layout] public string Kind
    {
        get;
        set
        {
            // Throws on an unknown kind before the field changes, so the old kind stays.
            _ = ColorsOf(value);
            Set(ref field, value);
            if (Running) Apply();
        }
    } = "secondary";

    [Layout] public Form Form { get; set => Set(ref field, value); }

    /// Overrides the radius that goes with the height.
    [Layout] public float Radius { get; set => Set(ref field, value); }
    [Layout] public Rect? Face { get; set; }

    /// <summary>
    /// Small or narrow buttons have no room for seams, and other forms have no matching ends.
    /// </summary>
    bool HasSeams(Vector2 size) => Form == Form.Round && size.X >= Seamed && size.Y >= Medium;

    sealed record Colors(SKColor Top, SKColor Bottom, SKColor Lip, SKColor Text, SKColor Seam)
    {
        /// <summary>
        /// Judged by the text: a face whose text isn't white counts as light.
        /// </summary>
        public bool IsLight => Text != SKColors.White;
    }

    static Colors ColorsOf(string kind)
    {
        if (Known.TryGetValue(kind, out var known)) return known;
        if (Theme.Find("component.button." + kind) is not { ValueKind: JsonValueKind.Object } token || !token.TryGetProperty("face", out var face))
            throw new FormatException($"there is no button '{kind}'");
        // A color that is null in the theme is not drawn, but a missing one throws.
        SKColor Color(string name) => token.GetProperty(name).GetString() is { } value ? Theme.Color(value) : SKColors.Transparent;
        return Known[kind] = new(Theme.Color(face[0].GetString()!), Theme.Color(face[1].GetString()!), Color("lip"), Color("text"), Color("seam"));
    }

    /// Dimensions that depend on the height of a button.
    readonly record struct Measures(float Lip, float Radius, string TextStyle);

    static Measures MeasuresOf(float height) => height >= 60 ? new(6, 18, "buttonLarge") : height >= Medium ? new(5, 15, "button") : new(4, 12, "buttonSmall");

    /// <summary>
    /// An explicit radius wins. A nearly square button takes 30% of its height, so 80 by 80 gets 24
    /// instead of the 18 of a wide one.
    /// </summary>
    float RadiusOf(Vector2 size) => Radius > 0 ? Radius : size.X < size.Y * 1.4f ? size.Y * 0.3f : MeasuresOf(size.Y).Radius;

    protected override void OnEnabled()
    {
        (look, lit, sunk) = (Look.Normal, 0, 0);
        Apply();
    }

    public void Show(Look next)
    {
        look = next;
        Apply();
    }

    protected override void OnFrame()
    {
        // Focus and the disabled state have neither target, so both transitions run back to 0.
        float light = look == Look.Hover ? 1 : 0, sink = look == Look.Pressed ? 1 : 0;
        if (lit == light && sunk == sink) return;
        lit = Toward(lit, light, World.Delta / HoverTime);
        // Sinking and rising take different times; the direction decides which one applies.
        sunk = Toward(sunk, sink, World.Delta / (sink > sunk ? PressTime : ReleaseTime));
        Apply();
    }

    static float Toward(float from, float to, float step) => from < to ? Math.Min(to, from + step) : Math.Max(to, from - step);

    void Apply()
    {
        Changed();
        if (Face == null) return;
        // One unit of the lip stays visible at full depth: a height of 60 has a lip of 6 and sinks
        // by 5. Both offsets move by the same amount, so the face keeps its height.
        float lip = MeasuresOf(Rect.Height).Lip, down = sunk * (lip - 1);
        (Face.OffsetMin, Face.OffsetMax) = (Face.OffsetMin with { Y = lip - down }, Face.OffsetMax with { Y = -down });
        if (HasSeams(Rect.Size) && Face.Object.Get<LayoutGroup>() is { } content)
        {
            float seam = SeamOf(Rect.Height).Reach;
            // The larger value wins, so wider padding from the layout is kept and repeated calls
            // add nothing.
            content.Padding = content.Padding with { Left = Math.Max(seam, content.Padding.Left), Right = Math.Max(seam, content.Padding.Right) };
        }
        var color = ColorsOf(look == Look.Disabled ? "disabled" : Kind).Text;
        // Includes inactive objects, so that a text or icon shown later already has the right
        // color.
        foreach (var visual in Face.Object.AllInChildren<Visual>(inactive: true))
        {
            if (visual is Text or Image { Stencil: true }) visual.Color = color;
            // Only texts without a size of their own follow the height of the button.
            if (visual is Text { FontSize: 0 } text) text.Style = TextStyle.Parse(MeasuresOf(Rect.Height).TextStyle);
        }
    }

    /// <summary>
    /// Rings and shadow lie outside the button; the focus ring alone reaches 7 + 2 = 9 units beyond
    /// its edge.
    /// </summary>
    protected override float Bleed => 24;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        bool disabled = look == Look.Disabled;
        var colors = ColorsOf(disabled ? "disabled" : Kind);
        float lip = MeasuresOf(size.Y).Lip, down = sunk * (lip - 1), radius = RadiusOf(size), height = size.Y - lip;
        using var fade = new SKPaint { Color = SKColors.Black.Faded(alpha) };
        // When translucent, the parts are drawn into a layer and faded as one, otherwise the lower
        // ones would show through.
        int outside = alpha < 1 ? canvas.SaveLayer(fade) : canvas.Save();

        // The box gets shorter by as much as it is moved down, so its lower edge stays put while
        // the face slides over the lip.
        using var box = Outlines.Make(Form, size.X, size.Y - down, radius);
        using var face = Outlines.Make(Form, size.X, height, radius);
        // Before the shift, so that the focus ring doesn't sink with the button.
        if (look == Look.Focused) DrawFocus(canvas, size, radius);
        canvas.Translate(0, down);
        if (!disabled) (lit > 0.5f ? Lifted : Resting).Draw(canvas, box, 1 - sunk * 0.7f);
        // The white ring drawn next covers the inner 3 units, so at full hover 2 units of this
        // color remain visible.
        if (lit > 0) DrawRing(canvas, box, float.Lerp(Ring, HoverRing, lit), Kind == "primary" ? SKColors.White : Theme.Color("accent.500"));
        DrawRing(canvas, box, Ring, disabled ? Theme.Color("#F4F7FA") : SKColors.White);
        paint.Color = colors.Lip;
        canvas.DrawPath(box, paint);
        Shade(colors).Prepare(paint, face.Bounds, 1);
        canvas.DrawPath(face, paint);
        // The paint is shared, and its gradient would override the plain colors that follow.
        paint.Shader = null;

        if (!disabled && Form == Form.Round)
        {
            paint.Color = SKColors.White.Faded(colors.IsLight ? 0.28f : 0.1f);
            canvas.DrawRoundRect(3, 2.5f, size.X - 6, height * 0.42f, radius - 3, radius - 3, paint);
            if (HasSeams(size)) DrawSeams(canvas, size, colors.Seam.Faded(0.75f));
        }
        canvas.RestoreToCount(outside);
    }

    // Under the pointer, light faces get lighter and dark ones darker. When pressed, the light comes from below.
    Fill Shade(Colors colors)
    {
        var (top, bottom) = (colors.Top, colors.Bottom);
        var (litTop, litBottom) = colors.IsLight ? (top.Toward(SKColors.White, 0.35f), bottom.Toward(SKColors.White, 0.22f))
            : (bottom, bottom.Toward(colors.Lip, 0.25f));
        (top, bottom) = (top.Toward(litTop, lit), bottom.Toward(litBottom, lit));
        return new([top.Toward(colors.Bottom.Toward(colors.Lip, 0.12f), sunk), bottom.Toward(colors.Top.Toward(colors.Lip, 0.06f), sunk)]);
    }

    void DrawRing(SKCanvas canvas, SKPath path, float reach, SKColor color)
    {
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, reach * 2, color);
        // A stroke is centered on the path, hence twice the reach. The inner half disappears under
        // the fill drawn later.
        canvas.DrawPath(path, paint);
        paint.IsStroke = false;
    }

    void DrawFocus(SKCanvas canvas, Vector2 size, float radius)
    {
        using var ring = Outlines.Make(Form, size.X + 2 * FocusGap, size.Y + 2 * FocusGap, radius + FocusGap);
        // Outlines start at the origin, so the larger ring has to move back by the gap to surround
        // the button evenly.
        canvas.Translate(-FocusGap, -FocusGap);
        DrawRing(canvas, ring, FocusWidth / 2, Theme.Color("component.button.focus.color"));
        canvas.Translate(FocusGap, FocusGap);
    }

    /// A seam begins this far from the end of the button and bends inwards.
    readonly record struct Seam(float Inset, float Bend)
    {
        const float Gap = 4;

        /// Where the room for texts begins: the middle of the curve with its stitches, and a gap.
        public float Reach => Inset + Bend / 2 + StitchInside + Gap;
    }

    /// <summary>
    /// A height of 60 gives an inset of 10.2 and a bend of 16.2, so texts begin 10.2 + 8.1 + 3 + 4
    /// = 25.3 units from the end.
    /// </summary>
    static Seam SeamOf(float height) => new(height * 0.17f, height * 0.27f);

    // Draws a seam at each end: a curve with four stitches.
    void DrawSeams(SKCanvas canvas, Vector2 size, SKColor color)
    {
        float width = size.X, height = size.Y - MeasuresOf(size.Y).Lip;
        var (inset, bend) = SeamOf(size.Y);
        (paint.IsStroke, paint.Color) = (true, color);
        // The right seam mirrors the left one: side turns both the bend and the stitches inwards.
        foreach (int side in (ReadOnlySpan<int>)[1, -1])
        {
            float x = side > 0 ? inset : width - inset;
            using var curve = new SKPathBuilder();
            curve.MoveTo(x, 3);
            // The control point lies a full bend away, but such a curve comes only halfway to it,
            // which is why Reach counts half the bend.
            curve.QuadTo(x + bend * side, height / 2, x, height - 3);
            using var line = curve.Detach();
            paint.StrokeWidth = 2;
            canvas.DrawPath(line, paint);
            paint.StrokeWidth = 1.6f;
            for (int i = 1; i <= 4; i++)
            {
                // 2t(1 - t) is the curve's share of the bend at t: 0.32 for the first stitch, 0.48
                // for the second. Each begins 4 units outside the curve and ends 3 inside.
                float t = i * 0.2f, tick = x + (2 * t * (1 - t) * bend - StitchOutside) * side, y = 0.75f + (height - 4.5f) * t;
                // The upper two stitches rise inwards and the lower two fall, so they mirror each
                // other.
                canvas.DrawLine(tick, y, tick + (StitchOutside + StitchInside) * side, y + (i < 3 ? -3 : 3), paint);
            }
        }
        paint.IsStroke = false;
    }
}
