namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;

/// A half has few duels, so they wait for full bases or the last out, unless more than that hangs on this at-bat.
/// A match that has brought none so far asks for less and less, so that hardly any goes without.
public sealed class IsBigMoment : DecisionCondition
{
    const double Huge = 0.12, Big = 0.08, Fair = 0.05, Any = 0.01, AtLastOutInNinth = 0.045;
    const int Middle = 4, Late = 7;

    public override bool Evaluation(EvaluationArgument argument)
    {
        var (now, inning) = (new Data.GameSituation(argument.Simulator), argument.CurrentInning);
        double stakes = new MatchMoment(now, inning.HalfIndex).Stakes;
        bool isLastOut = now.outCount == MatchCommon.OutCountMax - 1;
        bool isFirst = argument.PlayedDramaInningLog.Count == 0 && now.IsRally;
        bool decidesAll = isLastOut && now.baseSituation.IsFullBase;
        double needed = isFirst && inning.InningNumber >= Late ? Any : decidesAll || isFirst && inning.InningNumber >= Middle ? Fair : Big;
        return stakes >= Huge || (isLastOut || now.baseSituation.IsFullBase) && stakes >= needed
            || isLastOut && inning.InningNumber >= MatchCommon.InningMax && stakes >= AtLastOutInNinth;
    }
}
