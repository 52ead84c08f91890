namespace Quorvin.LocalServer;

/// The last number given to each kind of thing. None is used twice.
public sealed class Counters
{
    public ulong card;
}
