namespace Quorvin.LocalServer;

/// A girl who practises at another school. What she will bring was drawn when she left.
public sealed class Departure
{
    public ulong girl;
    public int school;
    public long returnAt; // Unix seconds
    public int? skill;
    public List<Participation.Reward> souvenirs = [];
}
