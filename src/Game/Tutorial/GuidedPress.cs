namespace Quorvin.Tutorial;

/// A press on the pointing finger counts as a press on its target.
public sealed class GuidedPress : Component, IPointerClick
{
    public SceneObject? Target { get; set; }

    public void OnClicked(PointerEvent e)
    {
        if (Target != null) World.Pointer.Tap(Target);
    }
}
