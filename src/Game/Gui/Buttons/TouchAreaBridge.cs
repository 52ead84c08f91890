namespace Quorvin.GUI;

/// Leads others to the part of a widget that takes the taps.
public sealed class TouchAreaBridge : Component
{
    [Layout] readonly Button touchArea = null!;

    public Button TouchArea => touchArea;

    /// A new copy beside it at every look.
    public Button CloneTouchArea => touchArea.Object.Copy<Button>(touchArea.Object.Parent);
}
