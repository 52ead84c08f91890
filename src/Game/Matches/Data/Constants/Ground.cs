namespace Quorvin.Match.Data.Constants;

public sealed class Ground
{
    public int infield;
    public int outfield;
}
