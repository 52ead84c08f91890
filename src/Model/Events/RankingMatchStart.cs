namespace Quorvin.Model;

/// The opponent of a ranking match, beside what the match engine reads.
public sealed class RankingMatchStart
{
    public RankingMatch? rankingMatch;
}
