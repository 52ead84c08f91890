namespace Quorvin.GUI;

/// A countdown that can be shown in every frame and only works once a second. Where it counts to something else, begin a new one.
public struct Countdown
{
    bool hasBegun;

    /// The last look at it, in Unix seconds.
    public long LookedAt { get; private set; }

    /// <param name="end">In Unix seconds.</param>
    /// <param name="whole">Is hidden as long as the end is too far away to count.</param>
    public void Show(Text text, long end, SceneObject whole)
    {
        if (hasBegun && LookedAt == TimeManager.ClientTimeStamp) return;
        var (lookedAt, isFirst) = (LookedAt, !hasBegun);
        CountdownTimer.UpdateRemainTime(text, end, ref lookedAt, ref isFirst, whole);
        (LookedAt, hasBegun) = (lookedAt, !isFirst);
    }
}
