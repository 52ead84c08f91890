/*
 * Pairs a match's scoreboard with its result; either may be null.
 */
namespace Quorvin.Model;

public class MatchContent
{
    public MatchInningScore? inningScores;
    public MatchResult? result;
}
