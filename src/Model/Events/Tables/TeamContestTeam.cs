namespace Quorvin.Model.Master;

[MasterTable("team_contest_teams")]
public class TeamContestTeam : MasterRecord
{
    public int teamContestId;
    public string name = "";
    public string winScriptName = "";
}
