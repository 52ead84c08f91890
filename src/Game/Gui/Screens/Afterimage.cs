using System.Collections;

namespace Quorvin.GUI;

/// The last picture of the window, which fades out in front of the new one.
public sealed class Afterimage : Component
{
    const float FadeTime = 0.14f, ScreenFadeTime = 0.5f;

    Sequence? waiting;

    protected override void OnCreated() => Object.Active = false;

    public void Fade()
    {
        if (Hold()) FadeOver(FadeTime);
    }

    /// Stays until the next screen is ready.
    public void FadeWhenReady()
    {
        if (Hold()) waiting = Run(WaitForScreen());
    }

    bool Hold()
    {
        if (Picture.OfLastFrame() is not { } frame) return false;
        waiting?.Stop();
        Object.KillTweens();
        Get<Image>()!.Picture = frame;
        Get<Group>()!.Alpha = 1;
        Object.Active = true;
        return true;
    }

    IEnumerator WaitForScreen()
    {
        while (SceneManager.I.Requesting || World.StillUntil > World.RealTime) yield return null;
        yield return null;      // the first frame takes longer than others
        FadeOver(ScreenFadeTime);
    }

    void FadeOver(float seconds) => Tweens.Number(1, 0, seconds, alpha => Get<Group>()!.Alpha = alpha, this).Then(() =>
    {
        Get<Image>()!.Picture = null;
        Object.Active = false;
    });
}
