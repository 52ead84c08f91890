namespace Quorvin.GUI;

/// Base of the animations that show something and, in reverse, hide it again.
public abstract class AnimBase : Component
{
    public enum PlayingStatus { Stop, PlayingForward, PlayingReverse }

    LoadingScreen.Handler? waitingHandler;

    /// Starts automatically as soon as no loading screen covers it.
    [Layout] bool isPlayOnStart = true;

    public PlayingStatus Status { get; private set; }
    public bool Playing => Status != PlayingStatus.Stop;

    /// Raised once per play; <see cref="Status"/> still tells the direction.
    public event Action? OnFinish;

    protected override void OnCreated()
    {
        if (isPlayOnStart) waitingHandler = ModalScreenManager.I.GetLoadingHandler();
    }

    protected override void OnFrame()
    {
        if (waitingHandler is { } cover && (cover.Hiding || cover.CurrentScreenType < LoadingScreen.ScreenType.Opaque)) Play(false);
        if (!Playing || !IsFinished()) return;
        OnFinish?.Invoke();
        Status = PlayingStatus.Stop;
    }

    public virtual void Play(bool isReverse)
    {
        waitingHandler = null;
        Status = isReverse ? PlayingStatus.PlayingReverse : PlayingStatus.PlayingForward;
    }

    public abstract bool IsFinished();

    public void SuppressionPlayOnStart() => (isPlayOnStart, waitingHandler) = (false, null);
}
