namespace Quorvin.Manager;

/// Shows a small effect under the pointer at every press, on top of everything else.
public sealed class TouchEffect : Component
{
    bool wasDown;

    /// Restarts at each press.
    [Layout] readonly SceneObject tapParticle = null!;

    /// Follows the pointer while it is held.
    [Layout] readonly SceneObject originalDragParticle = null!;

    protected override void OnCreated() => tapParticle.Active = originalDragParticle.Active = false;

    protected override void OnFrame()
    {
        var pointer = World.Pointer;
        if (pointer.Down)
        {
            originalDragParticle.Rect.ScreenPosition = pointer.Position;
            if (!wasDown)
            {
                tapParticle.Active = false;
                tapParticle.Rect.ScreenPosition = pointer.Position;
                tapParticle.Active = true;
            }
        }
        originalDragParticle.Active = wasDown = pointer.Down;
    }
}
