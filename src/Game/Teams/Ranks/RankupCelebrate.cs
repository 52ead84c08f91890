using System.Collections;

namespace Quorvin.GUI;

/// Celebrates the team's new rank on the whole screen.
public sealed class RankupCelebrate : Component
{
    [Layout] readonly Text title = null!;

    Sequence? celebrateAnimationSequence;

    /// Raised once per celebration, even if it is skipped.
    public Action? OnAnimationEnd { get; set; }

    public bool IsAnimationEnd => celebrateAnimationSequence is null or { Done: true };
    public bool IsAnimationOverTime => Get<Animator>()!.NormalizedTime >= 1;

    /// <param name="reached">The strength for which the rewards are.</param>
    /// <param name="hadBefore">The player already knew this rank, so it isn't announced as new.</param>
    public void Name(int reached, bool hadBefore) => title.Value = Localize.I.Format(hadBefore ? "TeamRankEarned" : "TeamRankReached", reached);

    /// The animation starts when its object is activated. This waits for its end.
    public void PlayCelebrateAnimation()
    {
        StopCelebrateAnimation();
        celebrateAnimationSequence = Run(Celebrate());
    }

    public void StopCelebrateAnimation()
    {
        if (IsAnimationEnd) return;
        celebrateAnimationSequence!.Stop();
        OnAnimationEnd?.Invoke();
    }

    IEnumerator Celebrate()
    {
        while (!IsAnimationOverTime) yield return null;
        OnAnimationEnd?.Invoke();
    }
}
