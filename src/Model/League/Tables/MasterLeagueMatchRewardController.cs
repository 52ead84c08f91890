/*
 * Finds the rewards of a reward set by its id, through an index created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterLeagueMatchRewardController : Table<LeagueMatchReward>
{
    RowIndex<int, LeagueMatchReward> Sets => field ??= new(this, row => row.leagueMatchRewardSetId);

    public IReadOnlyList<LeagueMatchReward> GetByRewardSetId(int rewardSetId) => Sets.All(rewardSetId);
}
