/*
 * Throws for either axis, as a component whose measuring fails.
 */
namespace Quorvin.Engine;

public sealed class Unmeasurable : Component, IMeasured
{
    public SizeWish Measure(Axis axis) => throw new InvalidOperationException("no size");
}
