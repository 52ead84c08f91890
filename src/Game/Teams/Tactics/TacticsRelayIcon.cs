namespace Quorvin.Scene.TacticsTree;

/// Where a line rests on its way to the next tactic.
public sealed class TacticsRelayIcon : Component
{
    [Layout] readonly SceneObject deactivatedImage = null!, activatedImage = null!;

    public void Activate(bool on) => (activatedImage.Active, deactivatedImage.Active) = (on, !on);
}
