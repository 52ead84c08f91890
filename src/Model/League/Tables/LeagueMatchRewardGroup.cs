namespace Quorvin.Model.Master;

public class LeagueMatchRewardGroup : MasterRecord
{
    public string description = "";
}

public class LeagueMatchRewardGroupContainer : ArrayContainer<LeagueMatchRewardGroup>;
