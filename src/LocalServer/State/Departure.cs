namespace Quorvin.LocalServer;

/// A girl who practices at another school. Her reward is determined when she leaves.
public sealed class Departure
{
    public ulong girl;
    public int school;
    public long returnAt; // Unix seconds
    public int? skill;
    public List<Participation.Reward> souvenirs = [];
}
