using SkiaSharp;

namespace Quorvin.Characters;

/// The place on a shirt or cap for the badge of a school.
sealed record Badge(SKMatrix Place, Part Clover) : IDrawn
{
    // All badges fill the same box.
    public SKRect Bounds => Place.MapRect(Clover.Bounds);

    public void Draw(SKCanvas canvas, Pen pen)
    {
        canvas.Save();
        canvas.Concat(Place);
        if (canvas.TotalMatrix is { } seen && seen.ScaleX * seen.ScaleY < seen.SkewX * seen.SkewY) canvas.Scale(-1, 1);     // never as in a mirror
        (pen.Badge ?? Clover).Draw(canvas, pen);
        canvas.Restore();
    }
}
