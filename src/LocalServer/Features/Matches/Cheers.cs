using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a mode cheers for in a match, and how often there was a reason.
public sealed class Cheers(List<(MatchGradeEvaluate For, int Count)> reasons)
{
    public int Points => reasons.Sum(reason => reason.For.coefficient * reason.Count);

    /// As the result tells them.
    public List<MatchYellDetail> Details => reasons.ConvertAll(reason => new MatchYellDetail { id = reason.For.id, count = reason.Count });
}
