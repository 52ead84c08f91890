using SkiaSharp;

namespace Quorvin.Engine;

/// An enclosure that hides everything beyond its edge.
abstract class Edge(Enclosure? outer) : Enclosure(outer)
{
    public abstract void Clip(SKCanvas canvas, in SKMatrix unit);
}
