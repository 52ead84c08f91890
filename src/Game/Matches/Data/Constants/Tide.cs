namespace Quorvin.Match.Data.Constants;

public sealed class Tide
{
    public TideEffect effect = new();
}
