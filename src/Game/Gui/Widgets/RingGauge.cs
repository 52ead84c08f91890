/*
 * Draws three strokes on one oval, back to front: a wider white edge, the track, then the arc for
 * Value. They share one paint, so Stroke has to set width and color before each draw.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A fraction as a ring that fills clockwise from the top.
public sealed class RingGauge : Visual
{
    const float Edge = 3;
    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };

    /// From 0 to 1.
    [Layout] public float Value { get; set => Set(ref field, value); }
    [Layout] public float Thickness { get; set => Set(ref field, value); } = 11;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        var ring = new SKRect(0, 0, size.X, size.Y);
        // A stroke extends half its width to both sides; at thickness 11 the inset of 8.5 keeps
        // the 17 wide edge inside the box.
        ring.Inflate(-Thickness / 2 - Edge, -Thickness / 2 - Edge);
        Stroke(Thickness + 2 * Edge, SKColors.White);
        canvas.DrawOval(ring, paint);
        Stroke(Thickness, Theme.Color("chalk.track"));
        canvas.DrawOval(ring, paint);
        // Zero leaves the bare track, and a negative value would sweep backwards.
        if (Value <= 0) return;
        Stroke(Thickness, Color);
        canvas.DrawArc(ring, -90, 359.9f * Math.Min(Value, 1), useCenter: false, paint);

        void Stroke(float width, SKColor color) => (paint.StrokeWidth, paint.Color) = (width, color.Faded(alpha));
    }
}
