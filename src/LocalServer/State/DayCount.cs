namespace Quorvin.LocalServer;

/// Counts something that begins anew with every day of the game. A clock that was set back brings
/// nothing, but the days count on from there.
public sealed class DayCount
{
    public int day;
    public int count;

    public int On(int today)
    {
        day = Math.Min(day, today);
        return today > day ? 0 : count;
    }

    public void Add(int today, int more) => (count, day) = (On(today) + more, today);
}
