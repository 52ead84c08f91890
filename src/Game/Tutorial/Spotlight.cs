namespace Quorvin.Tutorial;

/// Lies where something on the screen is, for the glow around it.
public sealed class Spotlight : Component
{
    SceneObject? source;

    public void Follow(SceneObject part)
    {
        source = part;
        OnLateFrame();
    }

    /// It stays where it is when the source is hidden or gone.
    protected override void OnLateFrame()
    {
        if (source.Alive() && source.ActiveInTree) (Rect.Size, Rect.ScreenPosition) = (source.Rect.Size, Screen.Flip(source.Rect.Middle));
    }
}
