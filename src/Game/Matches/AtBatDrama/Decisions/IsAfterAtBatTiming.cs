/*
 * Holds when the argument says that the decision comes after an at-bat.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class IsAfterAtBatTiming : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.IsAfterAtBat;
}
