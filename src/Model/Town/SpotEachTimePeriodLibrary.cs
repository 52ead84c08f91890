namespace Quorvin.Scene;

/// Whose room home shows at which time of the day.
public sealed class SpotEachTimePeriodLibrary : DataLibrary<SpotEachTimePeriodLibrary>, IDataLibrary
{
    public sealed class SpotEachTimePeriod
    {
        public TownMap.TimePeriod period;
        public int spotId;
    }

    public static string Path => "Map/Data/SpotEachTimePeriodLibrary";

    public List<SpotEachTimePeriod> spotEachTimePeriods = [];

    /// 0 when there is none.
    public static int GetCurrentSpotId() =>
        I?.spotEachTimePeriods is { Count: > 0 } rows ? (rows.Find(row => row.period == TownMap.CharacterAllocator.CurrentTimePeriod) ?? rows[0]).spotId : 0;
}
