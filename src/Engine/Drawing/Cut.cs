using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

readonly record struct CutPlace(Matrix3x2 Matrix, Vector2 Size, Padding Inset, long ShapeLook);

/// A mask at its place, inside those around it.
sealed class Cut(Mask mask, Shape? shape, CutPlace place, Cut? outer)
{
    readonly SKRect box = new(place.Inset.Left, place.Inset.Top, place.Size.X - place.Inset.Right, place.Size.Y - place.Inset.Bottom);

    public Mask Mask => mask;
    public CutPlace Place => place;
    public Cut? Outer => outer;

    public bool Hits(Vector2 point)
    {
        if (!Matrix3x2.Invert(place.Matrix, out var back)) return false;
        var inside = Vector2.Transform(point, back);
        return (shape?.Outline(place.Size).Contains(inside.X, inside.Y) ?? box.Contains(inside.X, inside.Y)) && outer?.Hits(point) != false;
    }

    /// Clips a canvas to this mask and those around it, as far as a given one.
    public void Clip(SKCanvas canvas, in SKMatrix unit, Cut? last = null)
    {
        canvas.SetMatrix(SKMatrix.Concat(unit, place.Matrix.ToSkia()));
        if (shape != null) canvas.ClipPath(shape.Outline(place.Size), antialias: true);
        else canvas.ClipRect(box, antialias: true);
        if (outer != last) outer?.Clip(canvas, unit, last);
    }
}
