namespace Quorvin.GUI;

/// A countdown to call in every frame. It updates the text only once a second. Create a new one for a different end.
public struct Countdown
{
    bool hasBegun;

    /// The time of the last update, in Unix seconds.
    public long LookedAt { get; private set; }

    /// <param name="end">In Unix seconds.</param>
    /// <param name="whole">Hidden while the end is too far away for a countdown.</param>
    public void Show(Text text, long end, SceneObject whole)
    {
        if (hasBegun && LookedAt == TimeManager.ClientTimeStamp) return;
        var (lookedAt, isFirst) = (LookedAt, !hasBegun);
        CountdownTimer.UpdateRemainTime(text, end, ref lookedAt, ref isFirst, whole);
        (LookedAt, hasBegun) = (lookedAt, !isFirst);
    }
}
