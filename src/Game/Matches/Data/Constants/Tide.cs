namespace Quorvin.Match.Data.Constants;

public sealed class Tide
{
    public int least; // of 100, from which on a side has something of it
    public TideEffect effect = new();
}
