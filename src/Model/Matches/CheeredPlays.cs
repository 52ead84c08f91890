using Quorvin.Model;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Match;

/// Counts the events of a side that can earn cheers, by the numbers of MatchGradeEvaluate.playType.
public static class CheeredPlays
{
    public const int Hits = 1004, Homeruns = 1007, Steals = 1009, Strikeouts = 1014;

    /// <param name="end">The innings of a finished match, whose result counts, too.</param>
    public static Dictionary<int, int> Of(MatchDetail own, int runs, int allowed, MatchInningScore? end = null)
    {
        var (batters, pitchers) = (own.characterFielderResults, own.characterPitcherResults);
        Dictionary<int, int> plays = new()
        {
            [Hits] = batters.Sum(line => line.hits),     // all hits; extra-base hits are also counted separately
            [1005] = batters.Sum(line => line.twoBaseHits),
            [1006] = batters.Sum(line => line.threeBaseHits),
            [Homeruns] = batters.Sum(line => line.homeruns),
            [1008] = batters.Sum(line => line.fourball),
            [Steals] = batters.Sum(line => line.stolenBases),
            [1010] = runs,
            [1013] = batters.Sum(line => line.errors),
            [Strikeouts] = pitchers.Sum(line => line.strikeouts),
            [1015] = allowed,
        };
        if (end == null) return plays;
        plays[runs > allowed ? MatchCommon.PlayTypeWin : runs == allowed ? MatchCommon.PlayTypeDraw : MatchCommon.PlayTypeLose] = 1;
        // The match ended early because of a big lead.
        if (runs > allowed && end.top is { Count: >= MatchCommon.CalledStartInning and < MatchCommon.InningMax and var innings })
            plays[MatchCommon.PlayTypeCalled5 + innings - MatchCommon.CalledStartInning] = 1;
        return plays;
    }
}
