/*
 * Finds the two teams of a contest by scanning the rows: the first match of each colour, or null.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTeamContestTeamController : Table<TeamContestTeam>
{
    public TeamContestTeam? GetRedTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && team.Red);
    public TeamContestTeam? GetWhiteTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && !team.Red);
}
