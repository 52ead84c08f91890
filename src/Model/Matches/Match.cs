/*
 * Bundles a user, a match and a ranking result, each of which may be null.
 */
namespace Quorvin.Model;

public class Match
{
    public User? user;
    public MatchContent? match;
    public RankingResult? rankingResult;
}
