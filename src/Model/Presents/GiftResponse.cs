namespace Quorvin.Model;

/// A present that the player wants to receive.
public class GiftResponse : GiftRecord
{
    public long expiredAt; // Unix seconds

    public static GiftResponse Of(GiftableReward reward) =>
        new() { giftableType = reward.giftableType, giftableId = reward.giftableId, quantity = reward.amount };
}
