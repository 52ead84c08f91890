namespace Quorvin.Match.Game.Sequence;

/// The words for halves that have passed unseen.
public static class QuietHalves
{
    /// "Top 4".
    static string NameOf(int inningIndex, bool isTop) =>
        Localize.I.Format(isTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", inningIndex + 1);

    /// "Top 4: no runs".
    public static string Result(int inningIndex, bool isTop, int runs) =>
        Localize.I.Format(runs == 0 ? "MatchFieldQuietHalf" : "MatchFieldHalfRuns", NameOf(inningIndex, isTop), runs);

    /// "Inning 6: no runs", "Innings 2–3: no runs", "Bottom 2 – Bottom 7: no runs".
    public static string Summary(IReadOnlyList<(int Inning, bool IsTop)> halves)
    {
        var (first, last) = (halves[0], halves[^1]);
        if (halves.Count == 1) return Result(first.Inning, first.IsTop, runs: 0);
        if (first.Inning == last.Inning) return Localize.I.Format("MatchFieldQuietInning", first.Inning + 1);
        return first.IsTop && !last.IsTop
            ? Localize.I.Format("MatchFieldQuietInnings", first.Inning + 1, last.Inning + 1)
            : Localize.I.Format("MatchFieldQuietHalves", NameOf(first.Inning, first.IsTop), NameOf(last.Inning, last.IsTop));
    }
}
