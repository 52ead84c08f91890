namespace Quorvin.Model;

/// A gift that the player has asked for.
public class GiftResponse
{
    public ulong id;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string description = "";
    public string receivedAt = "";
    public string createdAt = "";
    public long expiredAt; // Unix seconds

    public static GiftResponse Of(GiftableReward reward) =>
        new() { giftableType = reward.giftableType, giftableId = reward.giftableId, quantity = reward.amount };
}
