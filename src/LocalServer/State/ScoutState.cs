namespace Quorvin.LocalServer;

public sealed class ScoutState
{
    public Dictionary<uint, uint> ties = []; // by kind
    public DayCount free = new();
    public int newcomers; // draws with the offer for new players
    public int seenTheme; // the latest one that the player has seen in the list
}
