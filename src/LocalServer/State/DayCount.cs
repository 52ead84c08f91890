namespace Quorvin.LocalServer;

/// Counts something that begins anew with every day of the game. A clock that was set back brings nothing.
public sealed class DayCount
{
    public int day;
    public int count;

    public int On(int today) => today > day ? 0 : count;

    public void Add(int today, int more) => (count, day) = (On(today) + more, Math.Max(today, day));
}
