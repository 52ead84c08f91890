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

    /// The visible rewards of a group. Only groups with random rewards have several sets.
    public List<GiftableReward> GetFirstRewards(int rewardGroupId) => Groups.First(rewardGroupId)?.Rewards ?? [];
}
