namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_starts")]
public class MatchLiveConditionStart : MasterRecord
{
    public int promotionFlag;
}

/// The announcer's situations before the match. -1 means none.
public class MasterMatchLiveConditionStartController : Table<MatchLiveConditionStart>
{
    public int SelectConditionId(int promotionFlag) => ObjectList.Find(row => row.promotionFlag == promotionFlag)?.id ?? -1;
}
