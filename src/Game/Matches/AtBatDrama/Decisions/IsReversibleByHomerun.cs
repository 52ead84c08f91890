namespace Quorvin.Match.AtBatDrama;

/// A home run now would put the side at bat ahead.
public sealed class IsReversibleByHomerun : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.OffenceDeficit > 0 && argument.OffenceDeficit < argument.RunnerIds.Length + 1;
}
