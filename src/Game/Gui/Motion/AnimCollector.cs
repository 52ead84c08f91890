namespace Quorvin.GUI;

/// Plays several animations as one.
public sealed class AnimCollector : AnimBase
{
    readonly List<SceneObject> hiddenObjects = [];

    /// Deactivates the object after it has played in reverse.
    [Layout] readonly bool autoSetActive;
    [Layout] readonly List<AnimBase> animList = [];

    // The collector and its members don't start automatically.
    protected override void OnCreated()
    {
        foreach (var anim in animList) anim.SuppressionPlayOnStart();
        OnFinish += () =>
        {
            if (autoSetActive && Status == PlayingStatus.PlayingReverse) Object.Active = false;
        };
    }

    public override void Play(bool isReverse)
    {
        if (autoSetActive && Status == PlayingStatus.PlayingForward) Object.Active = true;
        foreach (var anim in animList) anim.Play(isReverse);
        base.Play(isReverse);
    }

    public override bool IsFinished() => animList.TrueForAll(anim => !anim.Object.ActiveInTree || !anim.Playing);

    /// Hides the visible members, and later shows the same ones again.
    public void SetVisibility(bool visible)
    {
        if (visible) hiddenObjects.ForEach(hidden => hidden.Active = true);
        hiddenObjects.Clear();
        if (visible) return;
        hiddenObjects.AddRange(animList.Select(anim => anim.Object).Where(shown => shown.Active));
        hiddenObjects.ForEach(shown => shown.Active = false);
    }
}
