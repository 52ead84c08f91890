namespace Quorvin.Model.Master;

[MasterTable("league_matches")]
public class LeagueMatch : MasterRecord
{
    public string title = "";
    public string description = "";
    public int dailyRewardGroupId;
    public int maxVipRate;
    public int scheduleId;
}
