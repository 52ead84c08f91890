namespace Quorvin.LocalServer;

public sealed class MatchSide
{
    public int tide;
    public bool coached = true; // the game gives orders for this side
    public int mostEnergy; // for orders; 0 for the default
    public int energyAnInning; // recovered energy; 0 for the default
    public int activeBench; // the number of girls on the bench whose skills are active
    public int[] skills = []; // for the whole side: from its captain, its team and its pairs
    public MatchDetailOrder order = new();
}
