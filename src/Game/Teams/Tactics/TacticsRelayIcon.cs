namespace Quorvin.Scene.TacticsTree;

/// A node without a tactic, which connects lines.
public sealed class TacticsRelayIcon : Component
{
    [Layout] readonly SceneObject deactivatedImage = null!, activatedImage = null!;

    public void Activate(bool on) => (activatedImage.Active, deactivatedImage.Active) = (on, !on);
}
