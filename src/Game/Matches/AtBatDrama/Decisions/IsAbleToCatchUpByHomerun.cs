namespace Quorvin.Match.AtBatDrama;

/// A home run now would at least tie the game.
public sealed class IsAbleToCatchUpByHomerun : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.OffenceDeficit > 0 && argument.OffenceDeficit <= argument.RunnerIds.Length + 1;
}
