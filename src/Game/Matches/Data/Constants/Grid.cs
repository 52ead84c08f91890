namespace Quorvin.Match.Data.Constants;

public sealed class Grid
{
    public ProbabilityType probabilityType = new();
}
