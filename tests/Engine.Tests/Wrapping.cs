namespace Quorvin.Engine;

/// Like a text, it needs more height if it is narrower.
public sealed class Wrapping : Component, IMeasured
{
    [Layout] public float Area { get; set { field = value; Object?.Rect.MarkLayout(); } }

    public SizeWish Measure(Axis axis) => axis == Axis.X ? new(0, Area) : new(0, Area / Rect.Width);
}
