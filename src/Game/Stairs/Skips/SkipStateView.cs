using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// What a stage asks for before it can be skipped. It says nothing of one that did all that.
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
