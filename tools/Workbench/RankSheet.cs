using Quorvin.Dialog;

namespace Quorvin.Workbench;

/// The first team's rank on its way up from nothing.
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
