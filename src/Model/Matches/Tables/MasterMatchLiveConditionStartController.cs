using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchLiveConditionStartController : Table<MatchLiveConditionStart>
{
    /// The first row that fits, or -1.
    public int SelectConditionId(int promotionFlag) =>
        this.FirstOrDefault(row => row.promotionFlag == promotionFlag)?.id ?? -1;
}
