namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.GUI;

/// Plays one scene: its layout waits switched off, and is gone afterwards. A tap ends it.
public class StageSetAnimationController : Component
{
    readonly List<Action> onEnableAction = [];
    bool forceEscape;

    [Layout] readonly Animator animator = null!;
    [Layout] readonly Button? skipButton;
    [Layout] readonly bool skipAllow = true;
    [Layout] readonly string finishStateName = "Finish";

    protected Animator Animator => animator;

    protected override void OnCreated() => skipButton.OnClick(() => forceEscape |= skipAllow);

    // Before the first frame of the scene.
    protected override void OnEnabled()
    {
        foreach (var set in onEnableAction) set();
        onEnableAction.Clear();
    }

    public void SetTrigger(string triggerName) => WhenActive(() => animator.SetTrigger(triggerName));
    public void SetBool(string name, bool value) => WhenActive(() => animator.SetBool(name, value));

    public virtual IEnumerator Play()
    {
        Object.Active = true;
        forceEscape = false;
        yield return WaitForStateByName(finishStateName);
        Object.Destroy();
    }

    /// Goes on without it after a tap, or when the layout never comes there.
    protected IWait WaitForStateByName(string stateName) =>
        new LayoutWait(() => forceEscape || !this.Alive() || animator.Is(stateName), $"{Object.Name} never came to {stateName}");

    void WhenActive(Action set)
    {
        if (Object.ActiveInTree) set();
        else onEnableAction.Add(set);
    }
}
