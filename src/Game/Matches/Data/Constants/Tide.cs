namespace Quorvin.Match.Data.Constants;

public sealed class Tide
{
    public int[] tiers = []; // the points, out of 100, at which the effect of momentum increases
    public TideEffect effect = new();
}
