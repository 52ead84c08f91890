namespace Quorvin.LocalServer;

/// The upper levels go by a rate that changes with every set. Weeks are named by their first day.
public sealed class PlatinumState
{
    public int month; // its first day
    public int rate;
    public int paidRate; // up to which there were rewards this month
    public int streak; // sets cleared in a row
    public DayCount cleared = new(); // sets, each day
    public DayCount bosses = new(); // beaten, each week
    public DayCount medals = new(); // platinum ones, each week,
    public DayCount extraMedals = new(); // and those beyond the usual limit
    public DayCount extraLimit = new(); // bought for the week
}
