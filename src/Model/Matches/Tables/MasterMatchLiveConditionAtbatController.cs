using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchLiveConditionAtbatController : Table<MatchLiveConditionAtbat>
{
    /// The first row that fits, or -1.
    public int SelectConditionId(int inning, int outCount, int runnerCount, int pointDiff) =>
        this.FirstOrDefault(row => row.inning == inning && row.outCount == outCount && row.runnerCount == runnerCount && row.pointDiffFrom <= pointDiff && pointDiff <= row.pointDiffTo)?.id ?? -1;
}
