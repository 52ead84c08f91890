using System.Collections;

namespace Quorvin.Scene.Drill;

/// Something on the drill screen that comes and goes with an animation.
public abstract class DrillUiAnimationGadgetBase : AnimationController
{
    protected const string EnterTrigger = "Enter", OutTrigger = "Out";

    Sequence? leaving;

    protected DrillScene Screen => field ??= Object.InParents<DrillScene>()!;

    /// Also when it is still on its way out.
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
        yield return null;      // until then the former state still counts
        while (!IsNormalizedTimeOver(1)) yield return null;
        Object.Active = false;
    }
}
