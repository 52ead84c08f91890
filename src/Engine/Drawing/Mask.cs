using System.Numerics;

namespace Quorvin.Engine;

/// Cuts everything below its object to the outline of the <see cref="Shape"/> beside it, or to its box.
public sealed class Mask : Component
{
    PlacedMask? placed;

    /// The margins between its object and the box, in pixels. Negative values enlarge the box.
    [Layout] public Padding Inset { get; set => SetSeen(ref field, value); }

    internal PlacedMask Place(in Matrix3x2 matrix, Vector2 size, Enclosure? outer)
    {
        var shape = Object.Get<Shape>();
        var now = new PlacedMask.Place(matrix, size, Inset, shape?.Look ?? 0);
        return placed != null && placed.At == now && placed.Outer == outer ? placed : placed = new(shape, now, outer);
    }
}
