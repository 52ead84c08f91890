namespace Quorvin.Engine;

/// Needs more height the narrower it is, as a text does.
public sealed class Wrapping : Component, IMeasured
{
    [Layout] public float Area { get; set { field = value; Object?.Rect.MarkLayout(); } }

    public SizeWish Measure(Axis axis) => axis == Axis.X ? new(0, Area) : new(0, Area / Rect.Width);
}
