namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_rate_rewards")]
public class LeagueMatchVipRateReward : MasterRecord
{
    public int leagueMatchId;
    public int rate;
    public int leagueMatchRewardGroupId; // the key of a set, whatever its name says

    public List<GiftableReward> Rewards => Manager.Master.LeagueMatchRewardSet.Get(leagueMatchRewardGroupId)?.Rewards ?? [];
}
