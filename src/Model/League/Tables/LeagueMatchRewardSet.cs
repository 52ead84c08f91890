namespace Quorvin.Model.Master;

[MasterTable("league_match_reward_sets")]
public class LeagueMatchRewardSet : MasterRecord
{
    public int leagueMatchRewardGroupId;
    public int weight;

    public List<GiftableReward> Rewards => [.. Manager.Master.LeagueMatchReward.GetByRewardSetId(id).Select(reward => new GiftableReward(reward))];
}
