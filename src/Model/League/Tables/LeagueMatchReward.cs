namespace Quorvin.Model.Master;

[MasterTable("league_match_rewards")]
public class LeagueMatchReward : MasterRecord
{
    public int leagueMatchRewardSetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
