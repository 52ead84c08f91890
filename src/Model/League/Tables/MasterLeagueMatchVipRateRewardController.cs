/*
 * Finds the VIP rate rewards of a league through an index, and those of a single level by their
 * rates.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterLeagueMatchVipRateRewardController : Table<LeagueMatchVipRateReward>
{
    RowIndex<int, LeagueMatchVipRateReward> Leagues => field ??= new(this, row => row.leagueMatchId);

    public IReadOnlyList<LeagueMatchVipRateReward> GetVipRateRewards(int leagueMatchId) => Leagues.All(leagueMatchId);

    /// Those that can be reached between this level and the next.
    public List<LeagueMatchVipRateReward> GetVipRateRewardsByLevel(int leagueMatchId, LeagueMatchLevel level)
    {
        if (!level.IsVip) return [];
        // The highest level has no upper end, so it takes all the remaining rewards.
        int next = level.NextLevel?.requireVipRate ?? int.MaxValue;
        // A reward exactly at the next level's rate belongs to that level.
        return [.. GetVipRateRewards(leagueMatchId).Where(reward => level.requireVipRate <= reward.rate && reward.rate < next)];
    }
}
