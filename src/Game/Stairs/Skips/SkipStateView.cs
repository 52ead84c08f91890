using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The conditions that a stage must meet before it can be skipped. Hidden when it meets them all.
public sealed class SkipStateView : Component
{
    [Layout] readonly Text skipStateText = null!;

    public void SetSkipState(Stage stage)
    {
        int wanted = stage.MasterModel?.requireMatchGradeForSkip ?? 0;
        Object.Active = wanted == 0 ? !stage.cleared : stage.bestMatchGrade < wanted;
        skipStateText.Value = wanted == 0 ? Localize.I.Get("MatchSkipNormalCondition")
            : Localize.I.Format("MatchSkipScoreCondition", wanted, stage.bestMatchGrade);
    }
}
