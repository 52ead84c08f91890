namespace Quorvin.GUI;

/// Plays an animation of the animator beside it by a trigger, and is over when that is back at rest.
public sealed class AnimAnimator : AnimBase
{
    /// A trigger that leads nowhere must not hold up whoever waits.
    const float LongestWait = 0.3f;

    double triggered;
    bool left;

    [Layout] readonly string triggerName = "", idleStateName = "";

    Animator Animator => field ??= Get<Animator>()!;

    public override void Play(bool isReverse)
    {
        base.Play(isReverse);
        (triggered, left) = (World.Time, false);
        Animator.SetTrigger(triggerName);
    }

    public override bool IsFinished()
    {
        bool idle = Animator.Is(idleStateName);
        left |= !idle;
        return idle && (left || World.Time - triggered >= LongestWait);
    }
}
