namespace Quorvin.Match.AtBatDrama;

/// Passes on the moment in which the animation of a play shows what came of it.
public sealed class ResultTimingNotifier : Component
{
    Action? onResultTiming;

    public void Set(Action callback) => onResultTiming = callback;

    /// The animation calls it.
    public void OnResultTiming() => onResultTiming?.Invoke();
}
