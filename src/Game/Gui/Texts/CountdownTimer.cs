namespace Quorvin.GUI;

/// Shows the remaining time in a text.
public static class CountdownTimer
{
    /// Callers call this every second and keep <paramref name="preTime"/> and <paramref name="is1st"/> between the calls.
    /// <param name="remainTime">Hidden while there is no time to show.</param>
    public static void UpdateRemainTime(Text? textTime, long finishTime, ref long preTime, ref bool is1st, SceneObject? remainTime)
    {
        if (textTime == null)
        {
            Log.ErrorOnce("A countdown has no text");
            return;
        }
        string? before = TimeLeft.Of(finishTime - preTime);
        preTime = TimeManager.ClientTimeStamp;
        string? now = TimeLeft.Of(finishTime - preTime);
        if (now != null && (is1st || now != before)) textTime.Value = now;
        if (remainTime == null) Log.ErrorOnce("A countdown has no end");
        else remainTime.Active = now != null;
        is1st = false;
    }
}
