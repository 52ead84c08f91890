namespace Quorvin.Model;

/// What waits in the present box, has lain there, or was given at once.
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

    public static Gift Of(GiftableReward reward) => new() { giftableType = reward.giftableType, giftableId = reward.giftableId, quantity = reward.amount };
}
