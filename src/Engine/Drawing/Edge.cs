using SkiaSharp;

namespace Quorvin.Engine;

/// An enclosure behind whose edge nothing is seen.
abstract class Edge(Enclosure? outer) : Enclosure(outer)
{
    public abstract void Clip(SKCanvas canvas, in SKMatrix unit);
}
