namespace Quorvin.LocalServer;

/// The data of the upper levels, whose rate changes with every set. Weeks are identified by their first day.
public sealed class PlatinumState
{
    public int month; // the first day of the month
    public int rate;
    public int paidRate; // the highest rate with a claimed reward this month
    public int streak; // consecutive cleared sets
    public DayCount cleared = new(); // sets per day
    public DayCount bosses = new(); // beaten bosses per week
    public DayCount medals = new(); // platinum medals per week,
    public DayCount extraMedals = new(); // and those above the usual limit
    public DayCount extraLimit = new(); // bought for the week
}
