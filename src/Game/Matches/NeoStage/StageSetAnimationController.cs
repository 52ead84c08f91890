namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Plays one scene: its layout waits switched off, and is gone afterwards. A tap ends it.
public class StageSetAnimationController : AnimationController
{
    const float WordsAreThere = 0.8f; // of the part of the scene in which somebody speaks

    bool forceEscape;

    [Layout] readonly Button? skipButton;
    [Layout] readonly bool skipAllow = true;
    [Layout] readonly string finishStateName = "Finish";

    protected override void OnCreated() => skipButton.OnClick(Skip);

    protected override void OnEnabled()
    {
        foreach (var part in Object.AllInChildren<Animator>(inactive: true)) part.Speed = Speed.ScenePace;
        base.OnEnabled();
    }

    /// On a scene that still waits it acts before the first frame.
    public void SetTriggerDelay(string triggerName) => WhenActive(() => SetTrigger(triggerName));

    /// What is said in it has time to be read, however fast the scene is.
    public void WaitFor(string words)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            double end = World.Time + ReadingTime.AtAGlance(words);
            while (TargetAnimator.NormalizedTime < WordsAreThere) yield return null;
            TargetAnimator.Speed = 0;
            while (World.Time < end) yield return null;
            TargetAnimator.Speed = Speed.ScenePace;
        }
    }

    /// Ends it now, if it lets itself be ended.
    public virtual void Skip() => forceEscape |= skipAllow;

    public virtual IEnumerator Play()
    {
        Object.Active = true;
        yield return Reach(finishStateName);
        OnSceneOver();
        Object.Destroy();
    }

    /// It has been seen. Doesn't come when the whole match goes.
    protected virtual void OnSceneOver() { }

    /// Goes on without it after a tap, or when the layout never comes there.
    protected IWait Reach(string stateName) => Reach(() => TargetAnimator.Is(stateName), stateName);

    protected IWait Reach(Func<bool> reached, string what) =>
        new LayoutWait(() => forceEscape || !this.Alive() || reached(), $"{Object.Name} never came to {what}");
}
