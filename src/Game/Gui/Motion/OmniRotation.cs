namespace Quorvin.GUI;

/// Turns its object all the time.
public sealed class OmniRotation : Component
{
    [Layout] readonly bool autoRotate;

    /// Degrees for each sixtieth of a second.
    [Layout] readonly float rotSpeed = 1;

    protected override void OnFrame()
    {
        if (autoRotate) Rect.Rotation = (Rect.Rotation + rotSpeed * 60 * World.Delta) % 360;
    }
}
