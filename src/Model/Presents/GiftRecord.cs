namespace Quorvin.Model;

/// What the server tells of a present, wherever it lies.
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
