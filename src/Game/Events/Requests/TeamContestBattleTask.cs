/*
 * Fetches one contest's battles by its id; UpdateModel then hands the battle list, the progress
 * time, the total points and the rank at entry on to Player.TeamContest.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The battles of a contest, and how they stand.
public class TeamContestBattleTask(int teamContestId) : ApiTask<TeamContestBattleTask.Response>(Get, $"/team_contests/{teamContestId}")
{
    public sealed class Response
    {
        public int youthRankAtEntry;
        public List<TeamContestBattle> battles = [];
        public ulong totalProgressUpdatedAt;
        public List<TeamContestTotalPoint> totalPoints = [];
    }

    protected override void UpdateModel()
    {
        // Without an answer all four values stay as they were.
        if (Answer is not { } state) return;
        Player.TeamContest.SetBattles(state.battles);
        Player.TeamContest.SetTotalProgressUpdatedAt(state.totalProgressUpdatedAt);
        Player.TeamContest.SetTotalPoints(state.totalPoints);
        Player.TeamContest.SetRankAtEntry(state.youthRankAtEntry);
    }
}
