/*
 * Draws one arc for each place of the ring and colors it by the bit of that place in Shape. The
 * angles come from EmblemOutline.PointOf, so the picture has the same orientation as the large
 * ring.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// A small picture of the ring. The places that a crest covers are golden.
public sealed class EmblemShapeIcon : Visual
{
    const float Width = 8, Gap = 5;     // the gap is in degrees

    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeWidth = Width };

    public int Shape { get; set => Set(ref field, value); }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        int slots = SharedConstants.I.emblem.positionSlot;
        // With 10 places, each arc would span 36 - 5 = 31 degrees.
        float sweep = 360f / slots - Gap;
        // Half of the stroke lies outside its path, so the path is moved inwards by that half to
        // stay within the size.
        var ring = SKRect.Inflate(new(0, 0, size.X, size.Y), -Width / 2, -Width / 2);
        for (int slot = 0; slot < slots; slot++)
        {
            var middle = EmblemOutline.PointOf(slot);
            paint.Color = Theme.Color((Shape >> slot & 1) == 1 ? "accent.500" : "ink.navy").Faded(alpha);
            // Canvas angles grow clockwise from the right, so y is negated: place 0 is at -90
            // degrees, the top. Half the sweep is subtracted to center the arc there.
            canvas.DrawArc(ring, float.RadiansToDegrees(MathF.Atan2(-middle.Y, middle.X)) - sweep / 2, sweep, false, paint);
        }
    }
}
