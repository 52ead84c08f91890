using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchLiveConditionAtbatResultController : Table<MatchLiveConditionAtbatResult>
{
    /// The first row that fits, or -1.
    public int SelectConditionId(int offenceFlag, int atbatResult) =>
        this.FirstOrDefault(row => row.offenceFlag == offenceFlag && row.atbatResult == atbatResult)?.id ?? -1;
}
