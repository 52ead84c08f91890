namespace Quorvin.LocalServer;

/// How the scarecrow grows, and what each play is worth. The match scripts read it.
public sealed class ScarecrowStart
{
    public int battersALevel;
    public int[] strengths = [];
    public string[] effects = [];
    public Dictionary<int, int> plays = []; // by MatchGradeEvaluate.playType
}
