namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_ends")]
public class MatchLiveConditionEnd : MasterRecord
{
    public int result;
    public int pointDiffFrom;
    public int pointDiffTo;
}

/// The announcer's situations after the match. -1 means none.
public class MasterMatchLiveConditionEndController : Table<MatchLiveConditionEnd>
{
    public enum Result { Win = 1, Lose, Draw }

    /// <param name="pointDiff">The player's lead.</param>
    public int SelectConditionId(int result, int pointDiff) =>
        ObjectList.Find(row => row.result == result && row.pointDiffFrom <= pointDiff && pointDiff <= row.pointDiffTo)?.id ?? -1;
}
