namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

public static class HalfResult
{
    /// "Top 4: no runs".
    public static string WordsFor(int inningIndex, bool isTop, int runs) =>
        Localize.I.Format(runs == 0 ? "MatchFieldQuietHalf" : "MatchFieldHalfRuns", NameOf(inningIndex + 1, isTop), runs);

    /// "Bottom 3: 2 for us (Hanada: Double to left)". Of several the play that has brought most.
    public static string ScoringWordsFor(Inning half) => Localize.I.Format(half.IsPlayerTurn ? "MatchFieldHalfScored" : "MatchFieldHalfLost",
        NameOf(half.number, half.IsTop), half.Runs, ResultPlate.LineFor(half.atBats.MaxBy(atBat => (atBat.Point(), atBat.IsHit()))!));

    /// "Top 3 – Bottom 4: no runs".
    public static string WordsFor(List<Inning> halves)
    {
        if (halves is [var only]) return only.IsOffenceScored ? ScoringWordsFor(only) : WordsFor(only.number - 1, only.IsTop, runs: 0);
        int own = halves.Where(half => half.IsPlayerTurn).Sum(half => half.Runs), rival = halves.Where(half => !half.IsPlayerTurn).Sum(half => half.Runs);
        return Localize.I.Format(own + rival == 0 ? "MatchFieldQuietHalves" : "MatchFieldHalvesRuns",
            NameOf(halves[0].number, halves[0].IsTop), NameOf(halves[^1].number, halves[^1].IsTop), own, rival);
    }

    static string NameOf(int inning, bool isTop) => Localize.I.Format(isTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", inning);
}
