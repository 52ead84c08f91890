namespace Quorvin.LocalServer;

/// The scarecrow's growth, and the points for each play. Read by the match scripts.
public sealed class ScarecrowStart
{
    public int battersALevel;
    public int[] strengths = [];
    public string[] effects = [];
    public Dictionary<int, int> plays = []; // keyed by MatchGradeEvaluate.playType
}
