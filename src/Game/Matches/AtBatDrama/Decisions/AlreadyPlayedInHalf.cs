namespace Quorvin.Match.AtBatDrama;

/// This half inning has had that many duels.
public sealed class AlreadyPlayedInHalf(int count) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.PlayedDramaInningLog.Count(inning => inning == argument.CurrentInning) >= count;
}
