/*
 * Wraps the career statistics, one element per entry, initially empty.
 */
namespace Quorvin.Model;

public class LeagueMatchCareerStatistic
{
    public List<LeagueMatchCareerStatisticElement> careerStatistic = [];
}
