using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// What is done to a stretch of the draw list as a whole: a mask cuts it, an effect changes its picture.
/// It stays the same object as long as nothing about it changes.
abstract class Enclosure(Enclosure? outer)
{
    readonly int depth = outer == null ? 1 : outer.depth + 1;

    public Enclosure? Outer => outer;

    /// Where something inside may be seen on the screen.
    public abstract SKRect Spread(SKRect inside);

    /// Whether the pointer reaches what lies inside.
    public virtual bool Hits(Vector2 point) => true;

    public bool Encloses(Enclosure? other)
    {
        while (other != null && other.depth > depth) other = other.Outer;
        return other == this;
    }
}
