namespace Quorvin.Match.Game.Sequence;

public static class HalfResult
{
    /// "Top 4: no runs".
    public static string WordsFor(int inningIndex, bool isTop, int runs) => Localize.I.Format(runs == 0 ? "MatchFieldQuietHalf" : "MatchFieldHalfRuns",
        Localize.I.Format(isTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", inningIndex + 1), runs);
}
