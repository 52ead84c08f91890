/*
 * Lists the rewards for reaching a VIP rate in a league. The controller finds a league's rows
 * through an index and can narrow them down to the rates that belong to one level.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_rate_rewards")]
public class LeagueMatchVipRateReward : MasterRecord
{
    public int leagueMatchId;
    public int rate;
    public int leagueMatchRewardGroupId; // the key of a reward set, despite its name

    /// <summary>
    /// Looks up a single set by its id, unlike GetFirstRewards, which searches by group; empty if
    /// the set is missing.
    /// </summary>
    public List<GiftableReward> Rewards => Manager.Master.LeagueMatchRewardSet.Get(leagueMatchRewardGroupId)?.Rewards ?? [];
}

public class MasterLeagueMatchVipRateRewardController : Table<LeagueMatchVipRateReward>
{
    RowIndex<int, LeagueMatchVipRateReward> Leagues => field ??= new(this, row => row.leagueMatchId);

    public IReadOnlyList<LeagueMatchVipRateReward> GetVipRateRewards(int leagueMatchId) => Leagues.All(leagueMatchId);

    /// The rewards between this level and the next.
    public List<LeagueMatchVipRateReward> GetVipRateRewardsByLevel(int leagueMatchId, LeagueMatchLevel level)
    {
        if (!level.IsVip) return [];
        int next = level.NextLevel?.requireVipRate ?? int.MaxValue;
        // The lower bound is included and the upper one isn't, so neighbouring levels share no
        // reward: with levels at 1000 and 1200, a reward at 1200 belongs to the second.
        return [.. GetVipRateRewards(leagueMatchId).Where(reward => level.requireVipRate <= reward.rate && reward.rate < next)];
    }
}
