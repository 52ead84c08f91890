using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Hides things that wait beside the screen when the window is wider. Parts that reach into the screen are visible.
sealed class ScreenEdge(Enclosure? outer) : Edge(outer)
{
    static readonly SKRect Box = new(0, 0, Screen.Width, Screen.Height);

    public static readonly ScreenEdge Plain = new(null);

    public static Enclosure? For(Enclosure? around, in SKRect place) =>
        around is ScreenEdge && Box.IntersectsWith(place) ? around.Outer : around;

    public override void Clip(SKCanvas canvas, in SKMatrix unit)
    {
        canvas.SetMatrix(unit);
        canvas.ClipRect(Box);
    }

    public override SKRect Spread(SKRect inside)
    {
        inside.Intersect(Box);
        return inside;
    }

    public override bool Hits(Vector2 point) => point.X >= 0 && point.Y >= 0 && point.X <= Screen.Width && point.Y <= Screen.Height;
}
