/*
 * Shows a girl's rating and, if a changed state is given, the new rating beside it with an arrow.
 * Without one, the arrow and the second rating are hidden.
 */
using Quorvin.Scene.Order;

namespace Quorvin.GUI;

/// A girl's strength, before and after a change.
public sealed class EvaluationField : Component
{
    [Layout] readonly CharacterEvaluation beforeEvaluation = null!, afterEvaluation = null!;
    [Layout] readonly SceneObject arrow = null!;

    public void SetParameter(ICharacter before, ICharacter? after)
    {
        beforeEvaluation.Init(before);
        arrow.Active = afterEvaluation.Object.Active = after != null;
        if (after == null) return;
        afterEvaluation.Init(after);
        // Follows both Init calls, so that the difference is taken between recalculated ratings.
        afterEvaluation.SetTextColor(EvaluationRankCalculator.EvaluationScoreDiff(before, after));
    }
}
