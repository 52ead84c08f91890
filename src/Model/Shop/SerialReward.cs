/*
 * Names one reward by type, id and quantity, for the message in Serials.
 */
namespace Quorvin.Model;

public class SerialReward
{
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}
