namespace Quorvin.GUI;

/// Draws its object smaller where it is wider than its parent, so that it never lies on its neighbours.
public sealed class ShrinkToWidth : Component
{
    protected override void OnLateFrame() => Rect.Scale = new(Math.Min(1, Object.Parent!.Rect.Width / Math.Max(1, Rect.Width)));
}
