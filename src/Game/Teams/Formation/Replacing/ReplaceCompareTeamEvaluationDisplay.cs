/*
 * Shows the team's score and skills before and after the swap: each Reload restarts a wait of 15
 * frames, and only a wait that runs to its end computes anything.
 */
using System.Collections;

namespace Quorvin.Scene.OrderFormation.UI;

/// The team's strength with the candidate. Computing it takes a while, so it waits until the player has stopped changing the selection.
public sealed class ReplaceCompareTeamEvaluationDisplay : Component
{
    const int DelayFrameCount = 15;

    Sequence? reload;

    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly TeamSkillPreview teamSkillPreview = null!;
    [Layout] readonly ScoreWithArrow scoreWithArrow = null!;
    [Layout] readonly Text remark = null!;
    [Layout] readonly SceneObject reloadMask = null!;

    public void Reload()
    {
        // Drops an unfinished wait, so quick changes of the selection lead to one computation.
        reload?.Stop();
        reload = Run(DelayedReload());
    }

    IEnumerator DelayedReload()
    {
        reloadMask.Active = true;
        for (int i = 0; i < DelayFrameCount; i++) yield return null;
        // Read after the wait, so both values belong to the latest selection.
        var (now, replaced) = (this.Draft.EditingStrength, this.Draft.GetReplacedStrength());
        teamEvaluation.SetImage(replaced.Score.TotalScore);
        scoreWithArrow.Set(now.Score.TotalScore, replaced.Score.TotalScore);
        remark.Key = replaced.Score.IsLoweredByBench(now.Score) ? "LineUpBenchAverage" : "LineUpFormApart";
        teamSkillPreview.Show(now.Skill, replaced.Skill);
        reloadMask.Active = false;
    }
}
