using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A row of equal marks, the first of which are on: stars, limit breaks, points, lamps. Or with only one mark on, as for pages.
public sealed class Marks : Visual, IMeasured
{
    const float SlantLean = 0.3f;
    static readonly SKPath Star = SKPath.ParseSvgPathData("M0-1L.294-.405 .951-.309 .476 .155 .588 .809 0 .5-.588 .809-.476 .155-.951-.309-.294-.405Z");

    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    readonly SKPaint glow = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };

    [Layout] public MarkForm Form { get; set => Set(ref field, value); }
    [Layout] public int Count { get; set => SetSized(ref field, value); } = 5;
    [Layout] public int Value { get; set => Set(ref field, value); }

    /// Only the mark at the index <see cref="Value"/> is on.
    [Layout] public bool Single { get; set => Set(ref field, value); }

    /// The size of one mark, and the distance between two.
    [Layout] public Vector2 Mark { get; set => SetSized(ref field, value); } = new(14);
    [Layout] public float Step { get; set => SetSized(ref field, value); } = 18;
    [Layout] public float Radius { get; set => Set(ref field, value); } = 1;
    [Layout] public SKColor On { get; set => Set(ref field, value); } = Theme.Color("accent.500");
    [Layout] public SKColor Off { get; set => Set(ref field, value); } = Theme.Color("chalk.track");
    [Layout] public Line? Edge { get; set => Set(ref field, value); }

    /// The factor by which marks that are on are larger.
    [Layout] public float Grow { get; set => Set(ref field, value); }

    /// Draws the marks as lamps, with a soft glow and a bright spot.
    [Layout] public bool Lamps { get; set => Set(ref field, value); }

    public SizeWish Measure(Axis axis) => new(-1, axis == Axis.X ? (Count - 1) * Step + Mark.X : Mark.Y);

    protected override float Bleed => Lamps ? Mark.X : Grow + (Edge?.Width ?? 0);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        int outside = canvas.Save();
        canvas.Translate(Mark.X / 2, size.Y / 2);
        for (int i = 0; i < Count; i++, canvas.Translate(Step, 0)) DrawMark(canvas, Single ? i == Value : i < Value, alpha);
        canvas.RestoreToCount(outside);
    }

    // Draws it centered on the origin.
    void DrawMark(SKCanvas canvas, bool on, float alpha)
    {
        var color = (on ? On : Off).Faded(alpha);
        if (on && Lamps)
        {
            glow.Color = color.Faded(0.35f);
            canvas.DrawCircle(0, 0, Mark.X * 0.77f, glow);
        }
        using var path = Outline(Mark + new Vector2(on ? Grow : 0));
        paint.Color = color;
        canvas.DrawPath(path, paint);
        if (Edge != null)
        {
            (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, Edge.Width, Edge.Color.Faded(alpha));
            canvas.DrawPath(path, paint);
            paint.IsStroke = false;
        }
        if (on && Lamps)
        {
            paint.Color = SKColors.White.Faded(0.7f * alpha);
            canvas.DrawCircle(-Mark.X * 0.13f, -Mark.Y * 0.16f, Mark.X * 0.154f, paint);
        }
    }

    SKPath Outline(Vector2 mark)
    {
        var toMiddle = SKMatrix.CreateTranslation(-mark.X / 2, -mark.Y / 2);
        if (Form == MarkForm.Star)
        {
            var star = new SKPath();
            Star.Transform(SKMatrix.CreateScale(mark.X / 2, mark.Y / 2), star);
            return star;
        }
        // The marks lean more than plates do, so an upright box is skewed.
        if (Form == MarkForm.Slant)
            toMiddle = SKMatrix.Concat(toMiddle, SKMatrix.Concat(SKMatrix.CreateTranslation(SlantLean * mark.Y, 0), SKMatrix.CreateSkew(-SlantLean, 0)));
        var outline = Outlines.Make(Form == MarkForm.Diamond ? Engine.Form.Diamond : Engine.Form.Round,
            Form == MarkForm.Slant ? mark.X - SlantLean * mark.Y : mark.X, mark.Y, Form == MarkForm.Round ? mark.X : Radius);
        outline.Transform(toMiddle);
        return outline;
    }
}
