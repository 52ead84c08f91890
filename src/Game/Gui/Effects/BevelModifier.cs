/*
 * Draws an image through a clip with rounded corners, each of which can be left square.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// An image with rounded corners.
public sealed class BevelModifier : Image
{
    [Layout] public float radius { get; set => Set(ref field, value); } = 4;
    [Layout] readonly bool leftBottom = true, leftTop = true, rightTop = true, rightBottom = true;

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        // A negative radius counts as 0, which gives a square corner.
        SKPoint Corner(bool round) => round ? new(Math.Max(0, radius), Math.Max(0, radius)) : SKPoint.Empty;

        using var outline = new SKRoundRect();
        // SetRectRadii expects the radii clockwise from the top left.
        outline.SetRectRadii(new(0, 0, size.X, size.Y), [Corner(leftTop), Corner(rightTop), Corner(rightBottom), Corner(leftBottom)]);
        canvas.Save();
        canvas.ClipRoundRect(outline, antialias: true);
        base.Draw(canvas, size, alpha);
        canvas.Restore();
    }
}
