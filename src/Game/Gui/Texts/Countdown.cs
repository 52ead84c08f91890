namespace Quorvin.GUI;

/// A countdown to call in every frame; it changes the text only once a second. Begin a new one for another end.
public struct Countdown
{
    bool hasBegun;

    /// When the text was last changed, in Unix seconds.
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
