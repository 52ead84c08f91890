using Quorvin.Model.Master;

namespace Quorvin.Scene.MatchResult;

/// The school has reached a class for the first time, and gets the reward.
public sealed class ClassUpAnimationController : Component
{
    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text className = null!;
    [Layout] readonly RewardReveal rewards = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public bool IsCompleted => Animator.NormalizedTime >= 1 && !rewards.IsMoving;

    /// <param name="given">The rewards from the server. Without them, those that the tournament promises for the class are shown.</param>
    public void Show(CompetitionClass reached, List<MatchReward>? given)
    {
        Object.Active = true;
        classIcon.SetClass(reached);
        className.Value = reached.title;
        given ??= [.. Player.Competition.CurrentCompetition?.ClassReachingRewards[reached.id].Select(reward => reward.ToMatchReward()) ?? []];
        rewards.Show(MatchReward.Merge(given));
    }

    public void Complete()
    {
        Animator.Play(Animator.State, 1);
        rewards.Complete();
    }
}
