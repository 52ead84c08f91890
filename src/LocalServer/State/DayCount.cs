namespace Quorvin.LocalServer;

/// A counter that is reset every day. After the clock was set back it isn't reset, but continues from that day.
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
