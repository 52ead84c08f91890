namespace Quorvin.GUI;

/// Keeps the last picture for as long as the next screen takes, then changes to it in a flash.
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
