namespace Quorvin.Scene.EnemyOrder;

/// How strong another team is.
public sealed class EnemyTeamEvaluationSideBar : Component
{
    [Layout] readonly TeamEvaluation teamEvaluation = null!;

    /// Teams of other players have no secrets.
    public void Show(MatchDetailOrder order, bool secret)
    {
        if (secret && !order.isPvp) teamEvaluation.SetUnIdentified();
        else teamEvaluation.SetImage(order.teamGradeScore);
    }
}
