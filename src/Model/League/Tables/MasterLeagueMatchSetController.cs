/*
 * Finds the sets of a level by its id, through an index created on first use.
 */
namespace Quorvin.Model;

public class MasterLeagueMatchSetController : Table<Master.LeagueMatchSet>
{
    RowIndex<int, Master.LeagueMatchSet> Levels => field ??= new(this, row => row.leagueMatchLevelId);

    public IReadOnlyList<Master.LeagueMatchSet> GetByLevelId(int leagueMatchLevelId) => Levels.All(leagueMatchLevelId);
}
