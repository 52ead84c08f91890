namespace Quorvin.Model;

/// The remaining time, in the largest suitable unit.
public static class TimeLeft
{
    /// Null when it is too far away for a countdown.
    public static string? Until(DateTime end) => Of((long)(end - TimeManager.Now).TotalSeconds);

    /// The time to wait, rounded up, so that the player doesn't come back too early.
    public static string? ToWait(TimeSpan left)
    {
        long unit = left.TotalHours > 2 ? TimeSpan.SecondsPerHour : left.TotalMinutes > 10 ? TimeSpan.SecondsPerMinute : 1;
        return Of((long)Math.Ceiling(left.TotalSeconds / unit) * unit);
    }

    /// Includes seconds. The caller has to update it every second.
    public static string Ticking(long end)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, end - TimeManager.ClientTimeStamp));
        return Localize.I.Format("ScoutCountDown", $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}");
    }

    public static string? Of(long seconds)
    {
        var left = TimeSpan.FromSeconds(Math.Clamp(seconds, 0, int.MaxValue));
        return left switch
        {
            { Days: > 99 } => null,
            { Days: >= 2 } => Localize.I.Format("RemainTimeDays", left.Days),
            { Days: 1 } => Localize.I.Format("RemainTimeDaysHours", left.Days, left.Hours),
            { Hours: >= 2 } => Localize.I.Format("RemainTimeHours", left.Hours),
            { Hours: 1 } => Localize.I.Format("RemainTimeHoursMinutes", left.Hours, left.Minutes),
            { Minutes: >= 10 } => Localize.I.Format("RemainTimeMinutes", left.Minutes),
            { Minutes: >= 1 } => Localize.I.Format("RemainTimeMinutesSeconds", left.Minutes, left.Seconds),
            _ => Localize.I.Format("RemainTimeSeconds", left.Seconds),
        };
    }
}
