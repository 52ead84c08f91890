namespace Quorvin.Video;

/// Lets an animation wait until a film is ready.
public sealed class VideoPlayerEvent : Component
{
    [Layout] readonly VideoPlayer videoPlayer = null!;
    [Layout] readonly Animator animator = null!;
    [Layout] readonly string prepareStateName = "", preparedTriggerName = "";

    IDisposable? waiting;

    protected override void OnCreated() => waiting = EveryFrame(() =>
    {
        if (!animator.Is(prepareStateName) || !videoPlayer.IsPrepared) return;
        animator.SetTrigger(preparedTriggerName);
        waiting!.Dispose();
    });

    /// For the animation to call.
    public void PlayVideo() => videoPlayer.Play();
}
