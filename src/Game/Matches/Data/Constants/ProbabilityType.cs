namespace Quorvin.Match.Data.Constants;

public sealed class ProbabilityType
{
    public int Ignore;
    public int BallisticWeight;
    public int SacrificeFlySuccess;
    public int SacrificeBuntSuccess;
    public int HomerunProbability;
}
