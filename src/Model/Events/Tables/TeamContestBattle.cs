namespace Quorvin.Model.Master;

[MasterTable("team_contest_battles")]
public class TeamContestBattle : MasterRecord
{
    public int teamContestId;
    public string type = "";
    public int point;
    public int sharePoint;
    public int youthRankLowerLimit;
    public int youthRankUpperLimit;
    public int aggregateUserCount;
    public string target1 = "";
    public string target2 = "";
    public string target3 = "";
    public string startAt = "";
    public int orderNumber;
}
