namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;

/// A half has few duels, so they wait for full bases or the last out, unless more than that hangs on this at-bat.
public sealed class IsBigMoment : DecisionCondition
{
    const double Huge = 0.13, WithFullBases = 0.05, AtLastOut = 0.065, AtLastOutInNinth = 0.045;

    public override bool Evaluation(EvaluationArgument argument)
    {
        var (now, inning) = (new Data.GameSituation(argument.Simulator), argument.CurrentInning);
        double stakes = Stakes.Of(now, inning.HalfIndex);
        return stakes >= Huge || now.baseSituation.IsFullBase && stakes >= WithFullBases
            || now.outCount == MatchCommon.OutCountMax - 1 && stakes >= (inning.InningNumber < MatchCommon.InningMax ? AtLastOut : AtLastOutInNinth);
    }
}
