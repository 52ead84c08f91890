namespace Quorvin.Model.Master;

public class LeagueMatchRewardSet : MasterRecord
{
    public int leagueMatchRewardGroupId;
    public int weight;
}

public class LeagueMatchRewardSetContainer : ArrayContainer<LeagueMatchRewardSet>;
