/*
 * Counts wins, losses and draws for one league match level.
 */
namespace Quorvin.Model;

public class LeagueMatchCareerStatisticElement
{
    public int leagueMatchLevelId;
    public LeagueTotalHeroine? heroines;
    public int winCount;
    public int loseCount;
    public int drawCount;
}
