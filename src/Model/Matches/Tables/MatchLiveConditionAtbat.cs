namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_atbats")]
public class MatchLiveConditionAtbat : MasterRecord
{
    public int inning;
    public int outCount;
    public int runnerCount;
    public int pointDiffFrom;
    public int pointDiffTo;
}

/// The announcer's situations before an at-bat. -1 stands for none.
public class MasterMatchLiveConditionAtbatController : Table<MatchLiveConditionAtbat>
{
    /// <param name="pointDiff">Whoever leads.</param>
    public int SelectConditionId(int inning, int outCount, int runnerCount, int pointDiff) => ObjectList.Find(row =>
        row.inning == inning && row.outCount == outCount && row.runnerCount == runnerCount
        && row.pointDiffFrom <= pointDiff && pointDiff <= row.pointDiffTo)?.id ?? -1;
}
