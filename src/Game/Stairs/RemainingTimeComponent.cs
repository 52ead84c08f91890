namespace Quorvin.Scene.Stair;

/// The remaining time until an end date. Hidden while that is too far away.
public sealed class RemainingTimeComponent : Component
{
    long finishTime;
    Countdown countdown;

    [Layout] readonly Text textTime = null!;

    // Runs while hidden by the countdown, too, to notice when the end is near.
    protected override void OnCreated() => EveryFrame(() =>
    {
        if (finishTime != 0) UpdateRemainTime(finishTime);
    });

    /// In Unix seconds; 0 stops the clock.
    public void SetFinishTime(long value)
    {
        finishTime = value;
        if (value == 0) return;
        countdown = default;
        UpdateRemainTime(value);
    }

    /// Hidden when the end is 0, which means that there is none.
    public void ShowUntil(long end)
    {
        Object.Active = end > 0;
        SetFinishTime(end);
    }

    public void UpdateRemainTime(long finishTime) => countdown.Show(textTime, finishTime, Object);
}
