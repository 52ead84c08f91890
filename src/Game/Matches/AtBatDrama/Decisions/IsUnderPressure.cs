namespace Quorvin.Match.AtBatDrama;

/// The next out may end the half inning, or there is no room left on the bases.
public sealed class IsUnderPressure : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) =>
        argument.Simulator.currentInning.Out() == MatchCommon.OutCountMax - 1 || argument.RunnerIds.Length == MatchCommon.BaseMax;
}
