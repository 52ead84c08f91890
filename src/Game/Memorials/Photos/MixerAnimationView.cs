using System.Collections;

namespace Quorvin.Scene;

/// Photos are laid on each other, and a new one develops. A tap hurries, the next one leads on.
public sealed class MixerAnimationView : Component
{
    const string TapKey = "Tap", FirstState = "Lay", LastState = "Gone";

    int level;

    [Layout] readonly MemorialPhotoFrame[] photoFrames = [];
    [Layout] readonly MemorialPhotoFrame newPhotoFrame = null!;
    [Layout] readonly Button touchArea = null!;

    Animator Animator => Get<Animator>()!;

    protected override void OnCreated() => touchArea.OnOneClick(Tap);

    // The first taps may have been meant for the dialog before it.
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

    /// The back key is a tap while it plays.
    public bool Back()
    {
        if (Object.Active) Tap();
        return Object.Active;
    }

    /// The animation calls it. A better photo sounds brighter.
    public void Chime() => AudioManager.I.PlaySe(level switch { >= 4 => Sound.BestReveal, 3 => Sound.RareReveal, _ => Sound.Reveal });
}
