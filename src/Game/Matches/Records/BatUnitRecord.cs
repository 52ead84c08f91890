using Quorvin.Match;
using Quorvin.Match.Data;
using SkiaSharp;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// One at-bat: the result in one word (pointing at it also shows where), its runs (red for the rival's), and the inning if it was
/// its first at-bat.
public sealed class BatUnitRecord : Component
{
    [Layout] readonly Shape pointBase = null!;
    [Layout] readonly Text batResult = null!, inning = null!, point = null!;

    /// Stays empty without an at-bat.
    public void Set(IUsableAtBat? atBat, SKColor baseColor)
    {
        Get<Shape>()!.Fill = baseColor;
        batResult.Value = atBat == null ? "" : ResultPlate.WordsFor(atBat, "BoxScore");
        Get<Hint>()!.Words = atBat == null ? "" : ResultPlate.WordsFor(atBat);
        inning.Value = atBat is { FirstBatOfInning: true } ? Localize.I.Format("MatchRecordsInning", atBat.InningNumber) : "";
        int runs = atBat?.Point() ?? 0;
        pointBase.Object.Active = runs > 0;
        point.Value = $"{runs}";
        pointBase.Fill = Theme.Color(atBat?.Rbi() > 0 ? "stitch" : "chalk.border");
    }
}
