/*
 * Holds from one half inning through another; if from lies after to, it never holds.
 */
namespace Quorvin.Match.AtBatDrama;

/// Both ends belong to it.
public sealed class CurrentInningWithin(Inning from, Inning to) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => Contains(argument.CurrentInning);

    bool Contains(Inning inning) => from <= inning && inning <= to;
}
