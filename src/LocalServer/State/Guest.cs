namespace Quorvin.LocalServer;

/// A player of another school who practises here.
public sealed class Guest
{
    public int school;
    public int card;
    public int level;
    public long returnAt; // Unix seconds; she stays until she is seen off
    public int? skill; // that she has learned here
}
