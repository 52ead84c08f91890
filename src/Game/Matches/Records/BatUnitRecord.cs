using Quorvin.Match;
using Quorvin.Match.Data;
using SkiaSharp;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// One at-bat: what came of it in a word, and where when she points at it, the runs it brought (red if they are hers), and the inning with
/// whose first at-bat it was.
public sealed class BatUnitRecord : Component
{
    [Layout] readonly Shape pointBase = null!;
    [Layout] readonly Text batResult = null!, inning = null!, point = null!;

    /// Empty when there was none.
    public void Set(IUsableAtBat? atBat, SKColor baseColor)
    {
        Get<Shape>()!.Fill = baseColor;
        batResult.Value = atBat == null ? "" : ResultPlate.WordsFor(atBat, "BoxScore");
        Get<Hint>()!.Words = atBat == null ? "" : ResultPlate.WordsFor(atBat);
        inning.Value = atBat is { FirstBatOfInning: true } ? Localize.I.Format("MatchRecordsInning", atBat.InningNumber) : "";
        int runs = atBat?.Point() ?? 0;
        pointBase.Object.Active = runs > 0;
        point.Value = $"{runs}";
        pointBase.Fill = Theme.Colour(atBat?.Rbi() > 0 ? "stitch" : "chalk.border");
    }
}
