namespace Quorvin.Model;

/// What waits in the present box, or has lain there.
public class Gift
{
    public ulong id;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string description = "";
    public string receivedAt = "";
    public string createdAt = "";
    public long expireAt; // Unix seconds

    public DateTime MaxLimitDate => TimeUtil.FromUnixTime(expireAt);
}
