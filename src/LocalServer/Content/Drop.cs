using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The possible rewards of a stage after a victory.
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
