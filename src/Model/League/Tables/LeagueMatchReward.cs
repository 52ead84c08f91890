namespace Quorvin.Model.Master;

public class LeagueMatchReward : MasterRecord
{
    public int leagueMatchRewardSetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class LeagueMatchRewardContainer : ArrayContainer<LeagueMatchReward>;
