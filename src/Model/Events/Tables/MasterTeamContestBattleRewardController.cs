/*
 * Finds the rewards of a contest battle through an index by battle id, created at the first lookup
 * and then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTeamContestBattleRewardController : Table<TeamContestBattleReward>
{
    RowIndex<int, TeamContestBattleReward> Battles => field ??= new(this, row => row.teamContestBattleId);

    public IReadOnlyList<TeamContestBattleReward> GetByBattleId(int battleId) => Battles.All(battleId);
}
