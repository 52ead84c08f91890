namespace Quorvin.Match.Data.Constants;

public sealed class ProbabilityType
{
    public int Ignore;
    public int BallisticWeight;
    public int Run;
    public int SacrificeBuntSuccess;
    public int StealSuccess;
    public int PickOffSuccess;
    public int DoublePlay;
    public int Whole;
}
