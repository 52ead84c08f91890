namespace Quorvin.LocalServer;

/// The last number that was used for each kind of object. No number is used twice.
public sealed class Counters
{
    public ulong card;
}
