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

    /// Says whether the team has grown, or only gets what it had earned before.
    /// <param name="before">The best strength that was known.</param>
    public void Name(int strength, int before)
    {
        bool isNew = TeamEvaluation.ConvertPointToTeamEvaluateEnum(strength) != TeamEvaluation.ConvertPointToTeamEvaluateEnum(before);
        title.Value = Localize.I.Get(isNew ? "TeamRankUp" : "TeamRankRewards");
    }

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
