using System.Collections;

namespace Quorvin.GUI;

/// Base of the controllers that play an animation and are notified at its end.
public class AnimationController : Component
{
    Action? onEnableAction;

    [Layout] Animator? animator;

    public Animator TargetAnimator => animator ??= Get<Animator>()!;

    protected override void OnEnabled()
    {
        var waiting = onEnableAction;
        onEnableAction = null;
        waiting?.Invoke();
    }

    public void SetTrigger(string name) => TargetAnimator.SetTrigger(name);

    /// On an inactive object, the value is set as soon as it is enabled. Triggers are lost.
    public void SetBool(string name, bool value) => WhenActive(() => TargetAnimator.SetBool(name, value));

    protected void WhenActive(Action set)
    {
        if (Object.ActiveInTree) set();
        else onEnableAction += set;
    }

    public virtual void SetSpeed(float speed) => TargetAnimator.Speed = speed;
    public void Replay(string stateName) => TargetAnimator.Play(stateName);
    public bool IsNormalizedTimeOver(float time) => time < TargetAnimator.NormalizedTime;

    public IEnumerator WaitForStateByName(string stateName)
    {
        yield return TargetAnimator.WaitFor(stateName);
    }

    public void OnComplete(Action? callback)
    {
        Run(Complete());

        IEnumerator Complete()
        {
            while (!IsNormalizedTimeOver(1)) yield return null;
            callback?.Invoke();
        }
    }
}
