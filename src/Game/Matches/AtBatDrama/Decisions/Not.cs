/*
 * Turns another condition's answer around; the ! operator of DecisionCondition creates it.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class Not(DecisionCondition condition) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => !condition.Evaluation(argument);
}
