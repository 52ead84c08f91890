namespace Quorvin.LocalServer;

/// The weekly scouting themes. Each has the number of its first week, and lasts for several weeks.
sealed class ThemeCalendar(Call c, ScoutPlan plan)
{
    /// So far in the future that no date is shown.
    public const long Never = 4102412400;

    const int DaysAWeek = 7;

    // Day 0 was a Monday.
    public int Newest => c.Today / DaysAWeek;

    public IEnumerable<int> Open => Enumerable.Range(0, plan.themeWeeks).Select(ago => Newest - ago);

    public long StartOf(int theme) => c.StartOf(theme * DaysAWeek);

    public long EndOf(int theme) => StartOf(theme + plan.themeWeeks);

    /// Its ties can be exchanged for a few more days.
    public long EndOfExchange(int theme) => c.StartOf((theme + plan.themeWeeks) * DaysAWeek + plan.exchangeDays);
}
