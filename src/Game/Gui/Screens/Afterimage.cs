using System.Collections;

namespace Quorvin.GUI;

/// What the window has just shown, fading before what takes its place.
public sealed class Afterimage : Component
{
    const float FadeTime = 0.14f, ScreenFadeTime = 0.5f;

    Sequence? waiting;

    protected override void OnCreated() => Object.Active = false;

    public void Fade()
    {
        if (Hold()) FadeOver(FadeTime);
    }

    /// Stays until the next screen has been set up.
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
        yield return null;      // its first frame takes longer
        FadeOver(ScreenFadeTime);
    }

    void FadeOver(float seconds) => Tweens.Number(1, 0, seconds, alpha => Get<Group>()!.Alpha = alpha, this).Then(() =>
    {
        Get<Image>()!.Picture = null;
        Object.Active = false;
    });
}
