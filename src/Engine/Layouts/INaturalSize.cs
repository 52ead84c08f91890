using System.Numerics;

namespace Quorvin.Engine;

/// A component that has a size of its own, such as an image, for layouts that give only its place.
public interface INaturalSize
{
    Vector2? NaturalSize { get; }
}
