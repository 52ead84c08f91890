namespace Quorvin.LocalServer;

/// When something that can be had a few times can be had again. Each period begins with a day of the game.
public enum Renewal { None, Day, Week, Month }

static class Renewals
{
    /// Counts the periods. The first day of all was a Monday.
    public static int NumberAt(this Renewal renewal, int day) => renewal switch
    {
        Renewal.Day => day,
        Renewal.Week => day / 7,
        Renewal.Month => DateOnly.FromDayNumber(day) is var date ? date.Year * 12 + date.Month : 0,
        _ => 0,
    };
}
