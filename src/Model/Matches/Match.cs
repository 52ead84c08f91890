namespace Quorvin.Model;

/// A whole match that was played beforehand, with its result.
public class Match
{
    public User? user;
    public MatchContent? match;
    public RankingResult? rankingResult;
}
