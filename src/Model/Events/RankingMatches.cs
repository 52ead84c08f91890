/*
 * Carries a list of ranking matches with their creation time and a point bonus.
 */
namespace Quorvin.Model;

public class RankingMatches
{
    public List<RankingMatch> rankingMatches = [];
    public long matchMadeAt;
    public int pointScoreBonus;
}
