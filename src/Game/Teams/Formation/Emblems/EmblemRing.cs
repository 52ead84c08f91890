/*
 * Draws every place of the ring as a separate wedge with a dot in its middle, and highlights those
 * whose bit is set in Marked. The outlines are built once on creation, kept for all frames and
 * disposed with the object. One paint is shared by all steps of Draw, so each step sets what it
 * needs and restores the fill.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The empty ring.
public sealed class EmblemRing : Visual
{
    const float Dot = 6, Line = 3;

    readonly SKPaint paint = new() { IsAntialias = true, StrokeWidth = Line };
    SKPath[] places = [];

    /// The places that the dragged crest would cover.
    public int Marked { get; set => Set(ref field, value); }

    /// <summary>
    /// Shape 1 has only bit 0, so turning it by slot gives the wedge of that single place.
    /// </summary>
    protected override void OnCreated() => places = [.. Enumerable.Range(0, SharedConstants.I.emblem.positionSlot).Select(slot => EmblemOutline.Of(1, slot))];

    protected override void OnDestroyed() => Array.ForEach(places, place => place.Dispose());

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        int outside = canvas.Save();
        canvas.Translate(size.X / 2, size.Y / 2);
        foreach (var (slot, place) in places.Index())
        {
            // Bit n stands for place n: a value of 5 marks places 0 and 2.
            bool marked = (Marked >> slot & 1) == 1;
            Paint(marked ? Theme.Color("sky.500").Faded(0.5f) : Theme.Color("ink.navyDeep").Faded(0.45f));
            canvas.DrawPath(place, paint);
            var middle = EmblemOutline.PointOf(slot);
            Paint(SKColors.White.Faded(marked ? 0.9f : 0.35f));
            // PointOf has y upwards, but the canvas has it downwards.
            canvas.DrawCircle(middle.X, -middle.Y, Dot, paint);
            if (!marked) continue;
            paint.IsStroke = true;
            Paint(Theme.Color("accent.500"));
            canvas.DrawPath(place, paint);
            // The next place is filled with the same paint.
            paint.IsStroke = false;
        }
        canvas.RestoreToCount(outside);

        // Multiplies the color's own opacity by that of the object, so 0.5 at an alpha of 0.5
        // becomes about 0.25.
        void Paint(SKColor color) => paint.Color = color.Faded(alpha * color.Alpha / 255f);
    }
}
