using System.Collections;

namespace Quorvin.Scene;

/// Several photos are laid on top of each other, and a new one develops. A tap skips the animation, the next one leads on.
public sealed class MixerAnimationView : Component
{
    const string TapKey = "Tap", FirstState = "Lay", LastState = "Gone";

    int level;

    [Layout] readonly MemorialPhotoFrame[] photoFrames = [];
    [Layout] readonly MemorialPhotoFrame newPhotoFrame = null!;
    [Layout] readonly Button touchArea = null!;

    Animator Animator => Get<Animator>()!;

    protected override void OnCreated() => touchArea.OnOneClick(Tap);

    // The first taps may have been meant for the previous dialog.
    void Tap()
    {
        if (!Animator.Is(FirstState)) Animator.SetTrigger(TapKey);
    }

    public IEnumerator Play(IReadOnlyList<MemorialPhoto> photos, MemorialPhoto made)
    {
        Object.Active = true;
        for (int i = 0; i < photoFrames.Length; i++) photoFrames[i].Set(photos[i]);
        newPhotoFrame.Set(made);
        level = made.Level;
        yield return Animator.WaitFor(LastState);
        Object.Active = false;
    }

    /// During the animation, the back key works like a tap.
    public bool Back()
    {
        if (Object.Active) Tap();
        return Object.Active;
    }

    /// Called by the animation. A better photo has a brighter sound.
    public void Chime() => AudioManager.I.PlaySe(level switch { >= 4 => Sound.BestReveal, 3 => Sound.RareReveal, _ => Sound.Reveal });
}
