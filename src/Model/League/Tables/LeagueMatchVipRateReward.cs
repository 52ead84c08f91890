namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_rate_rewards")]
public class LeagueMatchVipRateReward : MasterRecord
{
    public int leagueMatchId;
    public int rate;
    public int leagueMatchRewardGroupId;

    /// Of the group's first set; only groups that are drawn have more.
    public List<LeagueMatchReward> Rewards =>
        Manager.Master.LeagueMatchRewardSet.ObjectList.Find(set => set.leagueMatchRewardGroupId == leagueMatchRewardGroupId) is { } first
            ? Manager.Master.LeagueMatchReward.ObjectList.FindAll(reward => reward.leagueMatchRewardSetId == first.id)
            : [];
}
