namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// Plays one scene. Its layout is inactive before, and removed afterwards. A tap ends it.
public class StageSetAnimationController : AnimationController
{
    const float WordsAreThere = 0.8f; // the part of the animation after which the words are readable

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

    /// If the scene is still waiting, the trigger takes effect before its first frame.
    public void SetTriggerDelay(string triggerName) => WhenActive(() => SetTrigger(triggerName));

    /// Leaves enough time to read the words, however fast the scene is.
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

    /// Ends the scene now, if it can be skipped.
    public virtual void Skip() => forceEscape |= skipAllow;

    public virtual IEnumerator Play()
    {
        Object.Active = true;
        yield return Reach(finishStateName);
        OnSceneOver();
        Object.Destroy();
    }

    /// Called after the scene, but not if the whole match is closed.
    protected virtual void OnSceneOver() { }

    /// Stops waiting after a tap, or if the animation never reaches this state.
    protected IWait Reach(string stateName) => Reach(() => TargetAnimator.Is(stateName), stateName);

    protected IWait Reach(Func<bool> reached, string what) =>
        new LayoutWait(() => forceEscape || !this.Alive() || reached(), $"{Object.Name} never came to {what}");
}
