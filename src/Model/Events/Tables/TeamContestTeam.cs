namespace Quorvin.Model.Master;

[MasterTable("team_contest_teams")]
public class TeamContestTeam : MasterRecord
{
    public int teamContestId;
    public string name = "";
    public string winScriptName = ""; // how it celebrates

    public bool Red => IsRed(id);

    /// By the numbers of teams and, after a draw, of contests.
    public static bool IsRed(int id) => id % 2 != 0;
}

public class MasterTeamContestTeamController : Table<TeamContestTeam>
{
    public TeamContestTeam? GetRedTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && team.Red);
    public TeamContestTeam? GetWhiteTeamById(int teamContestId) => ObjectList.Find(team => team.teamContestId == teamContestId && !team.Red);
}
