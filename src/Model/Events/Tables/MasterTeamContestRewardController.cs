/*
 * Finds the final rewards for the team in the given contest, through one index that serves both
 * outcomes.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// What the player's team gets in the end.
public class MasterTeamContestRewardController : Table<TeamContestReward>
{
    /// <summary>
    /// The outcome is part of the key, so winning and losing rows of the same team stay apart.
    /// </summary>
    RowIndex<(int, int, bool), TeamContestReward> Teams => field ??= new(this, row => (row.teamContestId, row.teamId, row.isWin));

    public IReadOnlyList<TeamContestReward> GetWinRewardsByCurrentContest(TeamContest current) => Teams.All((current.teamContestId, current.teamId, true));
    public IReadOnlyList<TeamContestReward> GetLoseRewardsByByCurrentContest(TeamContest current) => Teams.All((current.teamContestId, current.teamId, false));
}
