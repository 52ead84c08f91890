namespace Quorvin.LocalServer;

/// The first weekend of each month, with a bonus for drills.
static class PracticeWeekend
{
    const int Days = 2, Saturday = 5; // day 0 was a Monday

    public static bool IsOn(int today) => FirstDay(today) <= today;

    /// The first day of the current weekend, or else of the next.
    public static int FirstDay(int today)
    {
        int first = SaturdayFrom(Renewal.Month.FirstDay(today));
        return today < first + Days ? first : SaturdayFrom(Renewal.Month.NextFirstDay(today));
    }

    public static int EndDay(int today) => FirstDay(today) + Days;

    static int SaturdayFrom(int day) => day + (Saturday - day % 7 + 7) % 7;
}
