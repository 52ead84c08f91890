namespace Quorvin.Engine;

/// States how much room its object wants from the group around it, instead of what its text or picture would ask for.
public sealed class LayoutElement : Component, IMeasured
{
    [Layout] public float MinWidth { get; set => Set(ref field, value); } = -1;
    [Layout] public float MinHeight { get; set => Set(ref field, value); } = -1;
    [Layout] public float PreferredWidth { get; set => Set(ref field, value); } = -1;
    [Layout] public float PreferredHeight { get; set => Set(ref field, value); } = -1;
    [Layout] public float FlexibleWidth { get; set => Set(ref field, value); } = -1;
    [Layout] public float FlexibleHeight { get; set => Set(ref field, value); } = -1;

    /// Groups leave the object where it is.
    [Layout] public bool Ignore { get; set => Set(ref field, value); }

    public SizeWish Measure(Axis axis) =>
        axis == Axis.X ? new(MinWidth, PreferredWidth, FlexibleWidth) : new(MinHeight, PreferredHeight, FlexibleHeight);

    void Set<T>(ref T value, T next)
    {
        value = next;
        Object?.Rect.MarkLayout();
    }
}
