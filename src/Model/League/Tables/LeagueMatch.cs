namespace Quorvin.Model.Master;

public class LeagueMatch : MasterRecord
{
    public string title = "";
    public string description = "";
    public int dailyRewardGroupId;
    public int maxVipRate;
    public int scheduleId;
}

public class LeagueMatchContainer : ArrayContainer<LeagueMatch>;
