using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchLiveConditionEndController : Table<MatchLiveConditionEnd>
{
    public enum Result { Win = 1, Lose, Draw }

    /// The first row that fits, or -1.
    /// <param name="pointDiff">The player's lead.</param>
    public int SelectConditionId(Result result, int pointDiff) =>
        this.FirstOrDefault(row => row.result == (int)result && row.pointDiffFrom <= pointDiff && pointDiff <= row.pointDiffTo)?.id ?? -1;
}
