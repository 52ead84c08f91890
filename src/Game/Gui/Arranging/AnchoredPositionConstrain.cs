namespace Quorvin.GUI;

/// Follows another object on one axis or both, and stays at 0 on the other.
public sealed class AnchoredPositionConstrain : Component
{
    [Layout] readonly Rect? parent;
    [Layout] readonly bool constrainX, constrainY;

    protected override void OnFrame()
    {
        if (parent is { Object.Destroyed: false }) Rect.Position = new(constrainX ? parent.Position.X : 0, constrainY ? parent.Position.Y : 0);
    }
}
