using System.Numerics;

namespace Quorvin.Engine;

/// A component with its own size, such as an image, for layouts that only set its position.
public interface INaturalSize
{
    Vector2? NaturalSize { get; }
}
