namespace Quorvin.Scene;

/// Which room the home screen shows at each time of day.
public sealed class SpotEachTimePeriodLibrary : DataLibrary<SpotEachTimePeriodLibrary>, IDataLibrary
{
    public sealed class SpotEachTimePeriod
    {
        public TownMap.TimePeriod period;
        public int spotId;
    }

    public static string Path => "Map/Data/SpotEachTimePeriodLibrary";

    public List<SpotEachTimePeriod> spotEachTimePeriods = [];

    public static int GetCurrentSpotId() => SpotAt(TownMap.CharacterAllocator.TimeAtHome);

    /// 0 when there is none.
    public static int SpotAt(TownMap.TimePeriod period) =>
        I?.spotEachTimePeriods is { Count: > 0 } rows ? (rows.Find(row => row.period == period) ?? rows[0]).spotId : 0;
}
