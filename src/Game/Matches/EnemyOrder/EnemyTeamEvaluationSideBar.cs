namespace Quorvin.Scene.EnemyOrder;

/// The strength of another team.
public sealed class EnemyTeamEvaluationSideBar : Component
{
    [Layout] readonly TeamEvaluation teamEvaluation = null!;

    /// The strength of other players' teams is never hidden.
    public void Show(MatchDetailOrder order, bool secret)
    {
        if (secret && !order.isPvp) teamEvaluation.SetUnIdentified();
        else teamEvaluation.SetImage(order.teamGradeScore);
    }
}
