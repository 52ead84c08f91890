namespace Quorvin.GUI;

/// Shows how long something still lasts, in the coarsest unit that says enough.
public static class CountdownTimer
{
    /// Callers ask again every second and keep <paramref name="preTime"/> and <paramref name="is1st"/> between their calls.
    /// <param name="remainTime">What is hidden while there is nothing to say.</param>
    public static void UpdateRemainTime(Text? textTime, long finishTime, ref long preTime, ref bool is1st, SceneObject? remainTime)
    {
        if (textTime == null)
        {
            Log.ErrorOnce("textTime is null");
            return;
        }
        var before = Words(finishTime - preTime);
        preTime = TimeManager.ClientTimeStamp;
        var now = Words(finishTime - preTime);
        if (now != null && (is1st || now != before)) textTime.Value = Localize.I.Format(now.Value.Key, now.Value.First, now.Value.Second);
        if (remainTime == null) Log.ErrorOnce("remainTime is null");
        else remainTime.Active = now != null;
        is1st = false;
    }

    // Null: too far away to count.
    static (string Key, int First, int Second)? Words(long seconds)
    {
        var left = TimeSpan.FromSeconds(Math.Clamp(seconds, 0, int.MaxValue));
        return left switch
        {
            { Days: > 99 } => null,
            { Days: >= 2 } => ("RemainTimeDays", left.Days, 0),
            { Days: 1 } => ("RemainTimeDaysHours", left.Days, left.Hours),
            { Hours: >= 2 } => ("RemainTimeHours", left.Hours, 0),
            { Hours: 1 } => ("RemainTimeHoursMinutes", left.Hours, left.Minutes),
            { Minutes: >= 10 } => ("RemainTimeMinutes", left.Minutes, 0),
            { Minutes: >= 1 } => ("RemainTimeMinutesSeconds", left.Minutes, left.Seconds),
            _ => ("RemainTimeSeconds", left.Seconds, 0),
        };
    }
}
