namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// A plate that tells of halves that have passed unseen.
public static class QuietHalves
{
    /// "Top 4".
    public static string NameOf(int inningIndex, bool isTop) =>
        Localize.I.Format(isTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", inningIndex + 1);

    /// "Top 4: no runs".
    public static string Result(int inningIndex, bool isTop, int runs) =>
        Localize.I.Format(runs == 0 ? "MatchFieldQuietHalf" : "MatchFieldHalfRuns", NameOf(inningIndex, isTop), runs);

    public static IEnumerator Play(IReadOnlyList<string> halves)
    {
        var plate = Layouts.Get("Match/QuietHalves").Copy<Animator>(Context.Sequence!.CutInParent);
        plate.Object.Find<Text>("words").Value = halves.Count == 1
            ? Localize.I.Format("MatchFieldQuietHalf", halves[0])
            : Localize.I.Format("MatchFieldQuietHalves", halves[0], halves[^1]);
        yield return new LayoutWait(() => plate.Is("Over"), "The plate for quiet halves never went");
        plate.Object.Destroy();
    }
}
