namespace Quorvin.Model;

/// How long something still lasts, in the coarsest unit that says enough.
public static class TimeLeft
{
    /// Null: too far away to count.
    public static string? Until(DateTime end) => Of((long)(end - TimeManager.Now).TotalSeconds);

    /// How long to wait for something: whoever comes back then isn't too early.
    public static string? ToWait(TimeSpan left)
    {
        long unit = left.TotalHours > 2 ? TimeSpan.SecondsPerHour : left.TotalMinutes > 10 ? TimeSpan.SecondsPerMinute : 1;
        return Of((long)Math.Ceiling(left.TotalSeconds / unit) * unit);
    }

    /// To the second, as on a clock. Whoever shows it looks again each second.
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
