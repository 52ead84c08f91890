namespace Quorvin.Match.AtBatDrama;

/// This half inning has had its duel.
public sealed class AlreadyPlayedInHalf : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.PlayedDramaInningLog.Contains(argument.CurrentInning);
}
