namespace Quorvin.GUI;

/// Something that flies to the header. It tells when it has arrived, and is gone.
public sealed class GiftGetStarAnimation : Component
{
    [Layout] readonly float finishNormalizedTime = 1;
    [Layout] readonly SceneObject background = null!;

    Action? animationCallBack;

    public void Init(Action? callbackAction, bool bgFlag)
    {
        background.Active = bgFlag;
        animationCallBack = callbackAction;
    }

    protected override void OnFrame()
    {
        if (Get<Animator>()!.NormalizedTime >= finishNormalizedTime) EndAnimation();
    }

    /// Calls back once, however it ends.
    public void EndAnimation()
    {
        Enabled = false;
        Object.Destroy();
        var callback = animationCallBack;
        animationCallBack = null;
        callback?.Invoke();
    }

    /// The player has no time to watch.
    public void SkipAnimation()
    {
        background.Active = false;
        EndAnimation();
    }
}
