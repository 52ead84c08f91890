/*
 * Carries the scores of one battle and links it to its table row and to the player's contest.
 */
namespace Quorvin.Model;

public class TeamContestBattle
{
    public int teamContestBattleId;
    public List<TeamContestBattleProgress> totalProgresses = [];
    public ulong progress; // the player's own score
    public TeamContestBattleRanking? ranking;
    public ulong startAt;

    public Master.TeamContestBattle? MasterModel => Manager.Master.TeamContestBattle.Get(teamContestBattleId);
    /// <summary>
    /// Null if the battle has no table row or belongs to a contest other than the one held.
    /// </summary>
    public TeamContest? RootContest => MasterModel is { } master ? Player.TeamContest.GetById(master.teamContestId) : null;
    public DateTime StartAt => TimeUtil.FromUnixTime((long)startAt);
    /// <summary>
    /// Depends on the start alone.
    /// </summary>
    public bool InHolding => StartAt <= TimeManager.Now;
}
