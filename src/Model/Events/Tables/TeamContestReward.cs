/*
 * Maps the rows of team_contest_rewards, each a gift for one team and one outcome of a contest,
 * and finds those for the team that the player has joined.
 */
namespace Quorvin.Model.Master;

[MasterTable("team_contest_rewards")]
public class TeamContestReward : MasterRecord
{
    public int teamContestId;
    public int teamId;
    public bool isWin;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

/// The final rewards of the player's team.
public class MasterTeamContestRewardController : Table<TeamContestReward>
{
    RowIndex<(int, int, bool), TeamContestReward> Teams => field ??= new(this, row => (row.teamContestId, row.teamId, row.isWin));

    /// <summary>
    /// The team is taken from the contest at the time of the call, so the result changes once the
    /// player joins one.
    /// </summary>
    public IReadOnlyList<TeamContestReward> GetWinRewardsByCurrentContest(Model.TeamContest current) =>
        Teams.All((current.teamContestId, current.teamId, true));
    public IReadOnlyList<TeamContestReward> GetLoseRewardsByByCurrentContest(Model.TeamContest current) =>
        Teams.All((current.teamContestId, current.teamId, false));
}
