namespace Quorvin.LocalServer;

public sealed class MatchSide
{
    public int tide;
    public bool coached = true; // by a bench that gives orders of its own
    public int mostEnergy; // for orders; 0 for as much as usual
    public int energyAnInning; // that comes back, in the same way
    public int activeBench; // so many on the bench lend their skills
    public int[] skills = []; // of the whole side: of its captain, its team and its pairs
    public MatchDetailOrder order = new();
}
