namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_atbat_results")]
public class MatchLiveConditionAtbatResult : MasterRecord
{
    public int offenceFlag;
    public int atbatResult;
}

/// The announcer's situations after an at-bat. -1 means none.
public class MasterMatchLiveConditionAtbatResultController : Table<MatchLiveConditionAtbatResult>
{
    /// <param name="offenceFlag">1 when the player's team bats.</param>
    public int SelectConditionId(int offenceFlag, int atbatResult) =>
        ObjectList.Find(row => row.offenceFlag == offenceFlag && row.atbatResult == atbatResult)?.id ?? -1;
}
