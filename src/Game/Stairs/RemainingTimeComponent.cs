namespace Quorvin.Scene.Stair;

/// Shows how long something still lasts, and is hidden while that is too far away.
public sealed class RemainingTimeComponent : Component
{
    long finishTime;
    Countdown countdown;

    [Layout] readonly Text textTime = null!;

    // Hidden by the countdown itself, it must still notice that the end has come near.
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

    /// Gone where nothing ends, which 0 says.
    public void ShowUntil(long end)
    {
        Object.Active = end > 0;
        SetFinishTime(end);
    }

    public void UpdateRemainTime(long finishTime) => countdown.Show(textTime, finishTime, Object);
}
