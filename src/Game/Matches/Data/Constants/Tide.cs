namespace Quorvin.Match.Data.Constants;

public sealed class Tide
{
    public int[] tiers = []; // of 100, from which on a side has more of it
    public TideEffect effect = new();
}
