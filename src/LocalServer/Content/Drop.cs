using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What a won stage may give.
[ServerTable("server/drops.csv")]
public sealed class Drop : MasterRecord
{
    public int stageId;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public double percent;
    public int treasureRank;
}
