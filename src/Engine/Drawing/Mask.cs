using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Cuts everything below its object to the outline of the <see cref="Shape"/> beside it, or to its box.
public sealed class Mask : Component
{
    Cut? cut;

    /// Pixels by which the box is smaller than its object, or larger below zero.
    [Layout] public Padding Inset { get; set; }

    // The same as long as nothing moves, so that what it cuts counts as still.
    internal Cut Place(in Matrix3x2 matrix, Vector2 size, Cut? outer)
    {
        var shape = Object.Get<Shape>();
        var now = new CutPlace(matrix, size, Inset, shape?.Look ?? 0);
        return cut != null && cut.Place == now && cut.Outer == outer ? cut : cut = new(this, shape, now, outer);
    }
}
