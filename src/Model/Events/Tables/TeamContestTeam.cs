namespace Quorvin.Model.Master;

public class TeamContestTeam : MasterRecord
{
    public int teamContestId;
    public string name = "";
    public string winScriptName = "";
}

public class TeamContestTeamContainer : ArrayContainer<TeamContestTeam>;
