namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// How a half went, in a line about whoever made it so.
public static class HalfResult
{
    const int ManyStrikeouts = 2;

    /// "Top 4: Nami got out of it! Runner on third, 2 strikeouts".
    public static Notice Of(Inning half)
    {
        var (key, hero, figures) = StoryOf(half);
        return new(Localize.I.Format("MatchFieldBrief", NameOf(half), Localize.I.Format($"MatchHalf{key}", [hero.LastName, .. figures])), hero);
    }

    /// Of several the one that has counted most. Where more than one has brought runs, their sums.
    public static Notice Of(List<Inning> halves)
    {
        var scored = halves.FindAll(half => half.IsOffenceScored);
        if (scored.Count <= 1) return Of(scored.FirstOrDefault() ?? halves.Find(half => !half.IsPlayerTurn && BaseInDanger(half.atBats) > 0) ?? halves[^1]);
        int own = halves.Where(half => half.IsPlayerTurn).Sum(half => half.Runs), rival = halves.Where(half => !half.IsPlayerTurn).Sum(half => half.Runs);
        return new(Localize.I.Format("MatchFieldHalvesRuns", NameOf(halves[0]), NameOf(halves[^1]), own, rival), BestOf(scored.SelectMany(half => half.atBats)).Batter);
    }

    static (string Key, PlayerBase Hero, object[] Figures) StoryOf(Inning half)
    {
        var last = half.atBats[^1];
        bool isOwn = half.IsPlayerTurn;
        if (half.IsOffenceScored) return BestOf(half.atBats) is var best ? (isOwn ? "Scored" : "Lost", best.Batter, [half.Runs, ResultPlate.WordsFor(best)]) : default;
        int strikeouts = half.atBats.Count(atBat => atBat.IsStrikeOut()), danger = BaseInDanger(isOwn ? [last] : half.atBats);
        bool isInOrder = half.atBats.TrueForAll(atBat => atBat.IsOut());
        if (isOwn) return danger > 0 ? ("Left", last.Batter, [BaseName(danger)]) : (isInOrder ? "Silent" : "Quiet", last.Pitcher, []);
        return danger > 0 ? (strikeouts >= ManyStrikeouts ? "EscapedAlone" : "Escaped", last.Pitcher, [BaseName(danger), strikeouts])
            : (strikeouts == MatchCommon.OutCountMax ? "StruckOut" : isInOrder ? "InOrder" : "Kept", last.Pitcher, []);
    }

    static IUsableAtBat BestOf(IEnumerable<IUsableAtBat> plays) => plays.MaxBy(play => (play.Point(), play.IsHit()))!;

    /// The one nearest to home that a runner has reached, if it is second or third.
    static int BaseInDanger(List<IUsableAtBat> plays) => plays.Exists(play => play.AfterGameSituation.baseSituation.IsThird) ? 3
        : plays.Exists(play => play.AfterGameSituation.baseSituation.IsSecond) ? 2 : 0;

    static string BaseName(int number) => Localize.I.Get($"MatchHalfBase{number}");
    static string NameOf(Inning half) => Localize.I.Format(half.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", half.number);
}
