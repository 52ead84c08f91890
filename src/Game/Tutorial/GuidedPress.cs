namespace Quorvin.Tutorial;

/// A press on the pointing hand is one on what it points at.
public sealed class GuidedPress : Component, IPointerClick
{
    public SceneObject? Target { get; set; }

    public void OnClicked(PointerEvent e)
    {
        if (Target != null) World.Pointer.Tap(Target);
    }
}
