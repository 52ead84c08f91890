/*
 * Looks for the hitter of atBatInfo among the runners, comparing ids.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class IsPreviousHitterOnBase : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.RunnerIds.Contains(argument.Simulator.currentInning.atBatInfo.hitter.id);
}
