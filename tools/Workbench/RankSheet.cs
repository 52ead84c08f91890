using Quorvin.Dialog;

namespace Quorvin.Workbench;

/// The first team's rank, rising from the lowest.
static class RankSheet
{
    const int Mission = 40101;

    public static void Open(int points)
    {
        Club.Found();
        TeamEvaluationMissionDialog.Open(
            new() { bestTeamScoreMission = new() { id = Mission, progress = points, intermediateRewardProgress = points }, startGaugeValue = 0 });
    }
}
