namespace Quorvin.Model.Master;

[MasterTable("team_contest_teams")]
public class TeamContestTeam : MasterRecord
{
    public int teamContestId;
    public string name = "";
    public string winScriptName = ""; // the script of its celebration

    public bool Red => IsRed(id);

    /// Based on the number of the team or, after a draw, of the contest.
    public static bool IsRed(int id) => id % 2 != 0;
}

public class MasterTeamContestTeamController : Table<TeamContestTeam>
{
    public TeamContestTeam? GetRedTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && team.Red);
    public TeamContestTeam? GetWhiteTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && !team.Red);
}
