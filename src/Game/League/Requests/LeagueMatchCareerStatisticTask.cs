using Quorvin.Model;

namespace Quorvin.Network;

/// How the player did in each level of the league.
public class LeagueMatchCareerStatisticTask() : ApiTask<LeagueMatchCareerStatistic>(Get, "/league_match/career_statistic/histories")
{
    public LeagueMatchCareerStatistic? Response => Answer;
}
