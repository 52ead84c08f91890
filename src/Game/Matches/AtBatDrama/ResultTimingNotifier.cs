namespace Quorvin.Match.AtBatDrama;

/// Tells others when the animation of a play reaches its result.
public sealed class ResultTimingNotifier : Component
{
    Action? onResultTiming;

    public void Set(Action callback) => onResultTiming = callback;

    /// Called by the animation.
    public void OnResultTiming() => onResultTiming?.Invoke();
}
