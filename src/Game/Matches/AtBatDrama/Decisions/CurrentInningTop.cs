/*
 * Holds when the half being played matches onTop, so false asks for the bottom half.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class CurrentInningTop(bool onTop) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.CurrentInning.OnTop == onTop;
    /// <summary>
    /// A known inning leaves one possible answer.
    /// </summary>
    public override bool[] Evaluatable(Prerequisites prerequisites) => prerequisites.currentInning is { } current ? [current.OnTop == onTop] : Either;
}
