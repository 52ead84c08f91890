using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// A visual with its position in this frame.
readonly record struct DrawItem(Visual Visual, Matrix3x2 Matrix, Vector2 Size, float Alpha, Enclosure? Around, bool TakesInput)
{
    public long Look { get; init; } = Visual.Look;

    public bool LooksLike(in DrawItem other) =>
        Visual == other.Visual && Look == other.Look && Matrix == other.Matrix && Size == other.Size && Alpha == other.Alpha && Around == other.Around;

    /// Some visuals only take the pointer and draw nothing.
    public bool IsSeen => !Visual.Extent(Size).IsEmpty;

    /// Whether it completely covers this part of the window.
    public bool Hides(SKRectI place, in SKMatrix unit)
    {
        const float Rounding = 0.01f;
        if (Alpha < 1 || !Visual.Solid || Matrix is not { M12: 0, M21: 0 } || Around is not (null or ScreenEdge { Outer: null })) return false;
        var box = Matrix.MapRect(new(0, 0, Size.X, Size.Y));
        box = unit.MapRect(Around?.Spread(box) ?? box);
        box.Inflate(Rounding, Rounding);
        return box.Contains(place);
    }

    public Task Prepare()
    {
        Visual.Zoom = Zoom;
        return Visual.Prepare(Size);
    }

    public void Draw(SKCanvas canvas)
    {
        Visual.Zoom = Zoom;
        Visual.Draw(canvas, Size, Alpha);
    }

    float Zoom
    {
        get
        {
            float scale = MathF.Sqrt(MathF.Abs(Matrix.GetDeterminant()));
            return scale <= 1.2f ? 1 : MathF.Pow(2, MathF.Ceiling(2 * MathF.Log2(scale)) / 2);
        }
    }

    /// Whether it only looks different because a window's content was scrolled.
    public bool IsScrolled(in DrawItem last, PlacedMask window) =>
        Visual == last.Visual && Look == last.Look && Size == last.Size && Alpha == last.Alpha
        && window.Moved(last.Matrix, Matrix) && window.Moved(last.Around, Around);

    /// Whether it only moved in this frame because the content of a window was scrolled.
    public bool IsGliding
    {
        get
        {
            var around = Around;
            while (around is not (null or PlacedMask { Scrolled: not { X: 0, Y: 0 } })) around = around.Outer;
            return around != null;
        }
    }

    /// The outermost effects around it. They treat everything inside them as one picture.
    public Lens? Lens
    {
        get
        {
            Lens? last = null;
            for (var around = Around; around != null; around = around.Outer) last = around as Lens ?? last;
            return last;
        }
    }

    public bool Hits(Vector2 point)
    {
        if (!Matrix3x2.Invert(Matrix, out var back) || !Visual.Hits(Vector2.Transform(point, back), Size)) return false;
        for (var around = Around; around != null; around = around.Outer)
            if (!around.Hits(point)) return false;
        return true;
    }

    /// Its visible area, up to the edge of an enclosure.
    public SKRect BoundsIn(Enclosure? within)
    {
        var bounds = Matrix.MapRect(Visual.Extent(Size));
        for (var around = Around; around != null && around != within; around = around.Outer) bounds = around.Spread(bounds);
        return bounds;
    }
}
