namespace Quorvin.GUI;

/// What the window has just shown stays, however long the next thing takes, and then a flash leads over to it.
public sealed class LoadingScreenFlash : LoadingScreenCurtain
{
    [Layout] readonly Image last = null!;

    protected override void OnEnabled()
    {
        last.Picture = Picture.OfLastFrame();
        last.Object.Active = true;
    }

    protected override void OnDisabled() => last.Picture = null;
}
