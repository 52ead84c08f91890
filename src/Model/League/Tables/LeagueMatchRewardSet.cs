namespace Quorvin.Model.Master;

[MasterTable("league_match_reward_sets")]
public class LeagueMatchRewardSet : MasterRecord
{
    public int leagueMatchRewardGroupId;
    public int weight;

    public List<GiftableReward> Rewards => [.. Manager.Master.LeagueMatchReward.GetByRewardSetId(id).Select(reward => new GiftableReward(reward))];
}

public class MasterLeagueMatchRewardSetController : Table<LeagueMatchRewardSet>
{
    RowIndex<int, LeagueMatchRewardSet> Groups => field ??= new(this, row => row.leagueMatchRewardGroupId);

    /// What screens show of a group. Only groups that are drawn have more sets.
    public List<GiftableReward> GetFirstRewards(int rewardGroupId) => Groups.First(rewardGroupId)?.Rewards ?? [];
}
