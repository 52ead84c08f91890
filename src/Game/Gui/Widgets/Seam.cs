using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A row of stitches across the box, the divider of the design.
public sealed class Seam : Visual
{
    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// From one stitch to the next, which decides its size, too.
    [Layout] public float Step { get; set => Set(ref field, value); } = 15;
    [Layout] public float Thickness { get; set => Set(ref field, value); } = 2;

    /// Where the first one begins.
    [Layout] public float Start { get; set => Set(ref field, value); } = 5.5f;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Step < 1) return;       // one could not tell the stitches apart
        float wide = Step * 0.264f, high = Step * 0.24f;
        using var stitches = new SKPathBuilder();
        var seen = canvas.LocalClipBounds;      // only a strip of it, while it is scrolled
        float first = Start + Step * MathF.Floor(Math.Max(0, seen.Left - Start) / Step), last = Math.Min(size.X - 2, seen.Right + Step);
        for (float x = first; x + wide < last; x += Step)
        {
            stitches.MoveTo(x, size.Y / 2 - high);
            stitches.LineTo(x + wide, size.Y / 2);
            stitches.LineTo(x, size.Y / 2 + high);
        }
        using var path = stitches.Detach();
        (paint.StrokeWidth, paint.Color) = (Thickness, Colour.Faded(alpha));
        canvas.DrawPath(path, paint);
    }
}
