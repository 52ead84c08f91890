namespace Quorvin.Match.Data.Constants;

public sealed class Direction
{
    public int left;
    public int leftCenter;
    public int center;
    public int rightCenter;
    public int right;
}
