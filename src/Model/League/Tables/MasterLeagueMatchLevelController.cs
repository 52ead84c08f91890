/*
 * Finds the levels of a league through an index created on first use, and its first VIP level by
 * the lowest level number.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterLeagueMatchLevelController : Table<LeagueMatchLevel>
{
    RowIndex<int, LeagueMatchLevel> Leagues => field ??= new(this, row => row.leagueMatchId);

    public IReadOnlyList<LeagueMatchLevel> GetLeagueLevels(int leagueMatchId) => Leagues.All(leagueMatchId);

    public LeagueMatchLevel? GetVipFirstLevel(int leagueMatchId) => GetLeagueLevels(leagueMatchId).Where(row => row.IsVip).MinBy(row => row.level);
}
