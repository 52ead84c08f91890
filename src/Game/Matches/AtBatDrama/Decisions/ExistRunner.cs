/*
 * Holds with a runner on any base, since RunnerIds leaves out empty ones.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class ExistRunner : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.RunnerIds.Length > 0;
}
