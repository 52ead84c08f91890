using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// Evenly spaced vertical lines: below a slider, or between the parts of a gauge.
public sealed class Ticks : Visual
{
    readonly SKPaint paint = new() { IsAntialias = true };

    /// The number of parts between the lines.
    [Layout] public int Parts { get; set => Set(ref field, value); } = 10;
    [Layout] public float Thickness { get; set => Set(ref field, value); } = 1.5f;

    /// Lines at both ends and in the middle are longer than the others.
    [Layout] public bool Ruler { get; set => Set(ref field, value); }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        paint.Color = Color.Faded(alpha);
        for (int i = Ruler ? 0 : 1; i < (Ruler ? Parts + 1 : Parts); i++)
            canvas.DrawRect((size.X * i / Parts) - (Thickness / 2), 0, Thickness, !Ruler || i * 2 % Parts == 0 ? size.Y : size.Y * 0.6f, paint);
    }
}
