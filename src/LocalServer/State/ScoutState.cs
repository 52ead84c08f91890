namespace Quorvin.LocalServer;

public sealed class ScoutState
{
    public Dictionary<uint, uint> ties = []; // by their kind
    public DayCount free = new();
    public int newcomers; // draws for newcomers
    public int seenTheme; // the newest that the player has seen in the list
}
