namespace Quorvin.Model;

/// The opponent of a ranking match. The match engine reads the rest of the answer.
public sealed class RankingMatchStart
{
    public RankingMatch? rankingMatch;
}
