namespace Quorvin.GUI;

/// A button that something covers while it is off.
public sealed class DisableOverlapObjectButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject overlapObject = null!;

    public Button Button => button;

    public void SetButtonEnable(bool enable) => overlapObject.Active = !(button.Enabled = enable);
}
