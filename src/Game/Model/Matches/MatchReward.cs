/*
 * Names a reward by type and id together, with its quantity.
 */
namespace Quorvin.Model;

public partial class MatchReward
{
    public string giftableType = "";
    public int giftableId;
    public int quantity;
}
