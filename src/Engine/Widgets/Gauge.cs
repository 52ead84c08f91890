namespace Quorvin.Engine;

/// A bar whose filled part shows a share of the whole.
public sealed class Gauge : Component
{
    /// Covers the filled part of its parent.
    [Layout] public Rect? Bar { get; set; }

    /// From 0 to 1.
    [Layout] public float Value
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    protected override void OnCreated() => Show();

    void Show()
    {
        if (Bar != null) Bar.AnchorMax = Bar.AnchorMax with { X = Math.Clamp(Value, 0, 1) };
    }
}
