using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.GUI;

namespace Quorvin.Workbench;

/// The first team's rank on its way up from nothing; with 0 points how the team is glad of it.
static class RankSheet
{
    const int Mission = 40101;

    public static void Open(int points)
    {
        var start = Club.Found();
        if (points > 0)
        {
            TeamEvaluationMissionDialog.Open(
                new() { bestTeamScoreMission = new() { id = Mission, progress = points, intermediateRewardProgress = points }, startGaugeValue = 0 });
            return;
        }
        var canvas = Layouts.Parse("""<Canvas><Image picture="ui/backgrounds/sky" mode="cover" fillsWindow="true" /></Canvas>""").Copy();
        Layouts.Get("Teams/RankupCelebrate").Copy<RankupCelebrate>(canvas).SetTeamRankImage(start.order.CreateMyOrder().TeamGradePoint, before: 0);
    }
}
