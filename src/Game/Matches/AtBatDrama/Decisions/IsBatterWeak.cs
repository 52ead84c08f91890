namespace Quorvin.Match.AtBatDrama;

/// Whoever comes up is one of the last in the batting order.
public sealed class IsBatterWeak : DecisionCondition
{
    const int Weak = 2;

    public override bool Evaluation(EvaluationArgument argument)
    {
        int place = argument.Simulator.currentInning.atBatInfo.hitter.battingOrder;
        return (argument.IsAfterAtBat ? place % MatchCommon.MemberCurrentMax + 1 : place) > MatchCommon.MemberCurrentMax - Weak;
    }
}
