using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A row of stitches across the box, used as a divider.
public sealed class Seam : Visual
{
    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// The distance between two stitches, which also determines their size.
    [Layout] public float Step { get; set => Set(ref field, value); } = 15;
    [Layout] public float Thickness { get; set => Set(ref field, value); } = 2;

    /// The position of the first stitch.
    [Layout] public float Start { get; set => Set(ref field, value); } = 5.5f;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Step < 1) return;       // the stitches would be indistinguishable
        float wide = Step * 0.264f, high = Step * 0.24f;
        using var stitches = new SKPathBuilder();
        var seen = canvas.LocalClipBounds;      // only the visible part, while it is scrolled
        float first = Start + Step * MathF.Floor(Math.Max(0, seen.Left - Start) / Step), last = Math.Min(size.X - 2, seen.Right + Step);
        for (float x = first; x + wide < last; x += Step)
        {
            stitches.MoveTo(x, size.Y / 2 - high);
            stitches.LineTo(x + wide, size.Y / 2);
            stitches.LineTo(x, size.Y / 2 + high);
        }
        using var path = stitches.Detach();
        (paint.StrokeWidth, paint.Color) = (Thickness, Color.Faded(alpha));
        canvas.DrawPath(path, paint);
    }
}
