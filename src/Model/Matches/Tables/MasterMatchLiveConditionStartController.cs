using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The announcer's situations before the match. -1 stands for none.
public class MasterMatchLiveConditionStartController : Table<MatchLiveConditionStart>
{
    public int SelectConditionId(int promotionFlag) => ObjectList.Find(row => row.promotionFlag == promotionFlag)?.id ?? -1;
}
