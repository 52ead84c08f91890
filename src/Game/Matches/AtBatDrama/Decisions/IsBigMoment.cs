namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;

/// A half has few duels, so they wait for full bases or the last out, unless more than that hangs on this at-bat.
public sealed class IsBigMoment : DecisionCondition
{
    const double Huge = 0.12, Big = 0.08, AtLastOutInNinth = 0.045;

    public override bool Evaluation(EvaluationArgument argument)
    {
        var (now, inning) = (new Data.GameSituation(argument.Simulator), argument.CurrentInning);
        double stakes = new MatchMoment(now, inning.HalfIndex).Stakes;
        bool isLastOut = now.outCount == MatchCommon.OutCountMax - 1;
        return stakes >= Huge || (isLastOut || now.baseSituation.IsFullBase) && stakes >= Big
            || isLastOut && inning.InningNumber >= MatchCommon.InningMax && stakes >= AtLastOutInNinth;
    }
}
