namespace Quorvin.Engine;

public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    /// On the left or at the top.
    public float Before(Axis axis) => axis == Axis.X ? Left : Top;
    public float Both(Axis axis) => axis == Axis.X ? Left + Right : Top + Bottom;
}
