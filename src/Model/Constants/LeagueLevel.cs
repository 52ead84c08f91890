/*
 * Wraps the league type numbers, which LeagueMatch reaches through its level field.
 */
namespace Quorvin.Model.Constants;

public class LeagueLevel
{
    public LeagueType leagueType = new();
}
