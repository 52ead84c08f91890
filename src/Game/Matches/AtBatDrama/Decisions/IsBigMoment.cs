namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;

/// A half has one duel, so it waits for full bases or the last out, unless more than that hangs on this at-bat.
/// A match that has brought none so far asks for less and less, so that hardly any goes without.
public sealed class IsBigMoment : DecisionCondition
{
    const double Huge = 0.1, Big = 0.06, AtLastOutInNinth = 0.045;

    // What has to hang on the first duel, by the inning.
    static readonly double[] First = [0.065, 0.065, 0.055, 0.05, 0.04, 0.035, 0.03, 0.02, 0.015];

    public override bool Evaluation(EvaluationArgument argument)
    {
        var (now, inning) = (new Data.GameSituation(argument.Simulator), argument.CurrentInning);
        double stakes = new MatchMoment(now, inning.HalfIndex).Stakes;
        if (argument.PlayedDramaInningLog.Count == 0) return (now.IsRally || inning.InningNumber == MatchCommon.InningMax) && stakes >= First[inning.InningNumber - 1];
        bool isLastOut = now.outCount == MatchCommon.OutCountMax - 1;
        return stakes >= Huge || (isLastOut || now.baseSituation.IsFullBase) && stakes >= Big
            || isLastOut && inning.InningNumber >= MatchCommon.InningMax && stakes >= AtLastOutInNinth;
    }
}
