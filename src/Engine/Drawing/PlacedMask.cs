using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// A mask with its position.
sealed class PlacedMask(Shape? shape, PlacedMask.Place place, Enclosure? outer) : Edge(outer)
{
    public readonly record struct Place(Matrix3x2 Matrix, Vector2 Size, Padding Inset, long ShapeLook);

    // Things may be farther away than an int can express.
    static readonly SKRect Reachable = new(-1e6f, -1e6f, 1e6f, 1e6f);

    readonly SKRect box = new(place.Inset.Left, place.Inset.Top, place.Size.X - place.Inset.Right, place.Size.Y - place.Inset.Bottom);

    Vector2? content;

    public Place At => place;

    /// How far the content behind it was scrolled in this frame.
    public Vector2 Scrolled { get; private set; }

    /// Whether it can only cut along whole pixels.
    bool Straight => shape == null && place.Matrix is { M12: 0, M21: 0 };

    /// Aligns scrolled content to whole pixels, so that its picture can be moved.
    public Matrix3x2 Scroll(Matrix3x2 matrix)
    {
        float scale = World.Current.PixelScale;
        (matrix.M31, matrix.M32) = (MathF.Round(matrix.M31 * scale) / scale, MathF.Round(matrix.M32 * scale) / scale);
        var last = content;
        content = matrix.Translation;
        Scrolled = content.Value - last ?? Vector2.Zero;
        return matrix;
    }

    public override void Clip(SKCanvas canvas, in SKMatrix unit)
    {
        if (Straight)
        {
            canvas.SetMatrix(SKMatrix.Identity);
            canvas.ClipRect(Pixels(unit));
            return;
        }
        canvas.SetMatrix(SKMatrix.Concat(unit, place.Matrix.ToSkia()));
        if (shape != null) canvas.ClipPath(shape.Outline(place.Size), antialias: true);
        else canvas.ClipRect(box, antialias: true);
    }

    SKRectI Pixels(in SKMatrix unit) => SKRectI.Round(SKRect.Intersect(unit.MapRect(place.Matrix.MapRect(box)), Reachable));

    /// The visible area, if it is a plain box of pixels.
    public SKRectI? Window(in SKMatrix unit)
    {
        if (!Straight) return null;
        var seen = Pixels(unit);
        for (var around = Outer; around is not (null or ScreenEdge); around = around.Outer)
        {
            if (around is not PlacedMask { Straight: true } mask) return null;
            seen.Intersect(mask.Pixels(unit));
        }
        return seen;
    }

    /// Whether two enclosures only differ because this window was scrolled.
    public bool Moved(Enclosure? before, Enclosure? now)
    {
        for (; before != now; (before, now) = (before.Outer, now.Outer))
            if (before is not PlacedMask a || now is not PlacedMask b || !Moved(a.At.Matrix, b.At.Matrix)
                || a.At with { Matrix = b.At.Matrix } != b.At) return false;
        return Encloses(now);
    }

    public bool Moved(Matrix3x2 before, in Matrix3x2 now)
    {
        var way = now.Translation - before.Translation;
        before.Translation = now.Translation;
        return before == now && Vector2.DistanceSquared(way, Scrolled) < 0.0001f;
    }

    public override SKRect Spread(SKRect inside)
    {
        inside.Intersect(place.Matrix.MapRect(box));
        return inside;
    }

    public override bool Hits(Vector2 point)
    {
        if (!Matrix3x2.Invert(place.Matrix, out var back)) return false;
        var inside = Vector2.Transform(point, back);
        return shape?.Outline(place.Size).Contains(inside.X, inside.Y) ?? box.Contains(inside.X, inside.Y);
    }
}
