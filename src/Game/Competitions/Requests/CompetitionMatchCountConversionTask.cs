/*
 * Trades the remaining matches of the day for rewards and mirrors that in the loaded tournament.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// Counts the matches left today as played, for the rewards.
public class CompetitionMatchCountConversionTask(int competitionId)
    : ApiTask<CompetitionMatchCountConversionTask.Response>(Post, $"/competitions/{competitionId}/rewards/match_times_convert")
{
    public sealed class Response
    {
        public List<MatchReward> matchTimesRewards = [];
    }

    public List<MatchReward> Rewards => Answer?.matchTimesRewards ?? [];

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId) is not { Status: { } status } competition) return;
        // Adds the remainder before the next line clears it: 4 counted and 2 left become 6 and 0.
        competition.HomeMatchCountForMatchTimesRewards += status.TodayRemainMatchCount;
        status.TodayRemainMatchCount = 0;
    }
}
