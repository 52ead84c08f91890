/*
 * Loads the layouts of a series when constructed: first its quarters, then the periods that these
 * list, each once and by ascending id. The lengths and QuarterOf are worked out from the two lists
 * at each call.
 */
using System.Globalization;

namespace Quorvin.Scene.Stair;

/// The quarters of a year with their periods in order. Missing ones are left out.
public sealed class YearLayout
{
    /// <summary>
    /// Series 3 and quarter 2 give quarterlayout_03_02, and period 12 gives periodlayout_0012.
    /// </summary>
    const string QuarterLayoutDataPath = "OrivelleStair/Layout/Quarter/quarterlayout_{0:D2}_{1:D2}",
        PeriodLayoutDataPath = "OrivelleStair/Layout/Period/periodlayout_{0:D4}";
    const int QuartersOfYear = 4;

    public YearLayout(uint seriesId)
    {
        // OfType drops the nulls of layouts that don't load, so an index into Quarters isn't the
        // number of a quarter: without the first, index 0 is quarter 2.
        Quarters = [.. Enumerable.Range(1, QuartersOfYear).Select(quarter => Load<QuarterLayout>(QuarterLayoutDataPath, seriesId, quarter))
            .OfType<QuarterLayout>()];
        Periods = [.. Quarters.SelectMany(quarter => quarter.periodIds).Distinct().Order().Select(id => Load<PeriodLayout>(PeriodLayoutDataPath, id))
            .OfType<PeriodLayout>()];
    }

    public IReadOnlyList<QuarterLayout> Quarters { get; }
    public IReadOnlyList<PeriodLayout> Periods { get; }

    public float Length => Periods.Sum(period => period.laneLength);

    public float LengthOf(QuarterLayout quarter) => Periods.Where(period => quarter.periodIds.Contains(period.periodId)).Sum(period => period.laneLength);

    /// The first quarter for an unknown chapter.
    public int QuarterOf(uint chapterId)
    {
        var period = Periods.FirstOrDefault(period => period.symbolLayout.Exists(symbol => symbol.id == chapterId));
        return period == null ? 0 : Quarters.ToList().FindIndex(quarter => quarter.periodIds.Contains(period.periodId));
    }

    static T? Load<T>(string path, params object[] ids) where T : class =>
        ResourceManager.I.LoadObject<T>(string.Format(CultureInfo.InvariantCulture, path, ids));
}
