namespace Quorvin.GUI;

/// Scales its object down where it is wider than its parent, so that it never overlaps its neighbors.
public sealed class ShrinkToWidth : Component
{
    protected override void OnLateFrame() => Rect.Scale = new(Math.Min(1, Object.Parent!.Rect.Width / Math.Max(1, Rect.Width)));
}
