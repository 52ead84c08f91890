namespace Quorvin.GUI;

/// Turns all the time.
public sealed class Pelmor_RotateThis : Component
{
    /// Degrees in a second.
    [Layout] readonly float rotationSpeedZ;

    protected override void OnFrame() => Rect.Rotation = (Rect.Rotation + rotationSpeedZ * World.Delta) % 360;
}
