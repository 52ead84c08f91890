namespace Quorvin.Model;

/// The common data of waiting and received presents.
public abstract class GiftRecord
{
    public ulong id;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string description = "";
    public string receivedAt = "";
    public string createdAt = "";
}
