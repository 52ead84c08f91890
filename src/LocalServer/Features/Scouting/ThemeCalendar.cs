namespace Quorvin.LocalServer;

/// Each week brings a theme to scout by. Its number is that of the week, and it stays for some of them.
sealed class ThemeCalendar(Call c, ScoutPlan plan)
{
    /// So far away that no date is shown.
    public const long Never = 4102412400;

    const int DaysAWeek = 7;

    // The first day of all was a Monday.
    public int Newest => c.Today / DaysAWeek;

    public IEnumerable<int> Open => Enumerable.Range(0, plan.themeWeeks).Select(ago => Newest - ago);

    public long StartOf(int theme) => c.StartOf(theme * DaysAWeek);

    public long EndOf(int theme) => StartOf(theme + plan.themeWeeks);

    /// Its ties are worth something for some days more.
    public long EndOfExchange(int theme) => c.StartOf((theme + plan.themeWeeks) * DaysAWeek + plan.exchangeDays);
}
