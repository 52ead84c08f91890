using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Something that applies to a part of the draw list as a whole: a mask cuts it, or an effect changes its picture. The object
/// stays the same as long as nothing about it changes.
abstract class Enclosure(Enclosure? outer)
{
    readonly int depth = outer == null ? 1 : outer.depth + 1;

    public Enclosure? Outer => outer;

    /// The area of the screen in which something inside may be visible.
    public abstract SKRect Spread(SKRect inside);

    /// Whether the pointer can reach what is inside.
    public virtual bool Hits(Vector2 point) => true;

    public bool Encloses(Enclosure? other)
    {
        while (other != null && other.depth > depth) other = other.Outer;
        return other == this;
    }
}
