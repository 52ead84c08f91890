namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_atbats")]
public class MatchLiveConditionAtbat : MasterRecord
{
    // -1 matches all
    public int inning;
    public int outCount;
    public int runnerCount;

    public int pointDiffFrom;
    public int pointDiffTo;
}

/// The announcer's situations before an at-bat. Several can apply at once.
public class MasterMatchLiveConditionAtbatController : Table<MatchLiveConditionAtbat>
{
    /// <param name="pointDiff">Independent of which side leads.</param>
    public IEnumerable<int> SelectConditionIds(int inning, int outCount, int runnerCount, int pointDiff) => ObjectList.Where(row =>
        Fits(row.inning, inning) && Fits(row.outCount, outCount) && Fits(row.runnerCount, runnerCount)
        && row.pointDiffFrom <= pointDiff && pointDiff <= row.pointDiffTo).Select(row => row.id);

    static bool Fits(int condition, int now) => condition == -1 || condition == now;
}
