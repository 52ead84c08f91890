namespace Quorvin.Match.AtBatDrama;

/// The next out may end the half inning, or somebody is only one step from home.
public sealed class IsUnderPressure : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) =>
        argument.Simulator.currentInning is var half && (half.Out() == MatchCommon.OutCountMax - 1 || half.ground.Third() is { id: not 0 });
}
