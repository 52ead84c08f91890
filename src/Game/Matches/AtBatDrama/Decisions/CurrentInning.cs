/*
 * Holds only while the current half inning equals the given one.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class CurrentInning(Inning inning) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.CurrentInning == inning;
}
