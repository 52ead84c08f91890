using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The announcer's situations after an at-bat. -1 stands for none.
public class MasterMatchLiveConditionAtbatResultController : Table<MatchLiveConditionAtbatResult>
{
    /// <param name="offenceFlag">1 when the player's team bats.</param>
    public int SelectConditionId(int offenceFlag, int atbatResult) =>
        ObjectList.Find(row => row.offenceFlag == offenceFlag && row.atbatResult == atbatResult)?.id ?? -1;
}
