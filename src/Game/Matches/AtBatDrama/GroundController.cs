/*
 * Drives one Animator by triggers named like its states; Focus and UnFocus are coroutines that
 * wait for their move, while Reset returns at once.
 */
namespace Quorvin.Match.AtBatDrama;

using System.Collections;

/// Moves the view between the whole field and the duel.
public sealed class GroundController : Component
{
    const string In = "In", Out = "Out", Idle = "Idle";

    Animator GroundAnimator => Get<Animator>()!;

    public IEnumerator Focus()
    {
        if (!GroundAnimator.Is(In)) yield return Move(In);
    }

    public IEnumerator UnFocus()
    {
        // Only a view that is In has a way out; from any other state nothing is triggered.
        if (GroundAnimator.Is(In)) yield return Move(Out);
    }

    public void Reset()
    {
        if (!GroundAnimator.Is(Idle)) GroundAnimator.SetTrigger(Idle);
    }

    IWait Move(string state)
    {
        GroundAnimator.SetTrigger(state);
        return LayoutWait.For(GroundAnimator, state, share: 1);
    }
}
