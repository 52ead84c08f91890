using System.Collections;

namespace Quorvin.Scene.Drill;

/// An element of the drill screen that appears and disappears with an animation.
public abstract class DrillUiAnimationGadgetBase : AnimationController
{
    protected const string EnterTrigger = "Enter", OutTrigger = "Out";

    Sequence? leaving;

    protected DrillScene Screen => field ??= Object.InParents<DrillScene>()!;

    /// Also works while it is still disappearing.
    public virtual void Enter()
    {
        leaving?.Stop();
        if (Object.Active) SetTrigger(EnterTrigger);
        else Object.Active = true;
    }

    public virtual void Exit(bool turnOff, string trigger = OutTrigger)
    {
        SetTrigger(trigger);
        if (turnOff) leaving = Run(TurnOff());
    }

    IEnumerator TurnOff()
    {
        yield return null;      // until then the animator reports the old state
        while (!IsNormalizedTimeOver(1)) yield return null;
        Object.Active = false;
    }
}
