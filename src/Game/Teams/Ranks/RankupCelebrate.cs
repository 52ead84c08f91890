using System.Collections;

namespace Quorvin.GUI;

/// The whole screen celebrates the team's new rank.
public sealed class RankupCelebrate : Component
{
    [Layout] readonly Text title = null!;

    Sequence? celebrateAnimationSequence;

    /// Once for each celebration, also when it is cut short.
    public Action? OnAnimationEnd { get; set; }

    public bool IsAnimationEnd => celebrateAnimationSequence is null or { Done: true };
    public bool IsAnimationOverTime => Get<Animator>()!.NormalizedTime >= 1;

    /// <param name="reached">The strength that the rewards are for.</param>
    /// <param name="hadBefore">She has seen it all along, so there is nothing to be surprised at.</param>
    public void Name(int reached, bool hadBefore) => title.Value = Localize.I.Format(hadBefore ? "TeamRankEarned" : "TeamRankReached", reached);

    /// It begins by itself when its object is switched on. This waits for its end.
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
