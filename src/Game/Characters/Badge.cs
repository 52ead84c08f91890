using SkiaSharp;

namespace Quorvin.Characters;

/// The place for a school's badge on a shirt or cap.
sealed record Badge(SKMatrix Place, Part Clover) : IDrawn
{
    // All badges have the same size.
    public SKRect Bounds => Place.MapRect(Clover.Bounds);

    public void Draw(SKCanvas canvas, Pen pen)
    {
        canvas.Save();
        canvas.Concat(Place);
        if (canvas.TotalMatrix is { } seen && seen.ScaleX * seen.ScaleY < seen.SkewX * seen.SkewY) canvas.Scale(-1, 1);     // a badge is never mirrored
        (pen.Badge ?? Clover).Draw(canvas, pen);
        canvas.Restore();
    }
}
