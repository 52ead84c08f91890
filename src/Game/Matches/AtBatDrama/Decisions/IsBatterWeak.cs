namespace Quorvin.Match.AtBatDrama;

/// One of the last in the batting order.
public sealed class IsBatterWeak : DecisionCondition
{
    const int Weak = 2;

    public override bool Evaluation(EvaluationArgument argument) =>
        argument.Simulator.currentInning.atBatInfo.hitter.battingOrder > MatchCommon.MemberCurrentMax - Weak;
}
