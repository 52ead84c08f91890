namespace Quorvin.LocalServer;

/// When a limited offer is renewed. Each period begins with a day of the game.
public enum Renewal { None, Day, Week, Month }

static class Renewals
{
    /// Day 0 was a Monday.
    public static int FirstDay(this Renewal renewal, int day) => renewal switch
    {
        Renewal.Day => day,
        Renewal.Week => day - day % 7,
        Renewal.Month => day - DateOnly.FromDayNumber(day).Day + 1,
        _ => 0,
    };

    /// The first day of the next period.
    public static int NextFirstDay(this Renewal renewal, int day) => renewal switch
    {
        Renewal.Day => day + 1,
        Renewal.Week => renewal.FirstDay(day) + 7,
        Renewal.Month => DateOnly.FromDayNumber(renewal.FirstDay(day)).AddMonths(1).DayNumber,
        _ => DateOnly.MaxValue.DayNumber,
    };
}
