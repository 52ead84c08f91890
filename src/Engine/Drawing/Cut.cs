/*
 * Limits drawing and pointer hits to a shape's outline or, without one, an inset box. Both are in
 * local units, so Clip maps them onto the canvas, while Hits maps the point back. Spread narrows
 * bounds by the box alone.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// A mask at its place.
sealed class Cut(Shape? shape, Cut.Place place, Enclosure? outer) : Edge(outer)
{
    public readonly record struct Place(Matrix3x2 Matrix, Vector2 Size, Padding Inset, long ShapeLook);

    readonly SKRect box = new(place.Inset.Left, place.Inset.Top, place.Size.X - place.Inset.Right, place.Size.Y - place.Inset.Bottom);

    public Place At => place;

    public override void Clip(SKCanvas canvas, in SKMatrix unit)
    {
        // Replaces the canvas's matrix, which stays set afterwards.
        canvas.SetMatrix(SKMatrix.Concat(unit, place.Matrix.ToSkia()));
        if (shape != null) canvas.ClipPath(shape.Outline(place.Size), antialias: true);
        else canvas.ClipRect(box, antialias: true);
    }

    public override SKRect Spread(SKRect inside)
    {
        // A rotated box maps to its larger upright bounds.
        inside.Intersect(place.Matrix.ToSkia().MapRect(box));
        return inside;
    }

    public override bool Hits(Vector2 point)
    {
        // A scale of 0 has no inverse, so nothing is hit.
        if (!Matrix3x2.Invert(place.Matrix, out var back)) return false;
        var inside = Vector2.Transform(point, back);
        return shape?.Outline(place.Size).Contains(inside.X, inside.Y) ?? box.Contains(inside.X, inside.Y);
    }
}
