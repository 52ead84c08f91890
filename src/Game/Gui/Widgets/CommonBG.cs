namespace Quorvin.GUI;

/// The quiet moving background that many screens share.
public sealed class CommonBG : RuntimePresenter
{
    protected override SceneObject? Template => Layouts.Find("Background/CommonBG/CommonBG");
}
