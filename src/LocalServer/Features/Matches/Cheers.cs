using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a mode rewards with cheers in a match, and how often it happened.
public sealed class Cheers(List<(MatchGradeEvaluate For, int Count)> reasons)
{
    public int Points => reasons.Sum(reason => reason.For.coefficient * reason.Count);

    /// The list for the match result.
    public List<MatchYellDetail> Details => reasons.ConvertAll(reason => new MatchYellDetail { id = reason.For.id, count = reason.Count });
}
