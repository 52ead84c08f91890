namespace Quorvin.Model;

/// A gift that the player has asked for.
public class GiftResponse : GiftRecord
{
    public long expiredAt; // Unix seconds

    public static GiftResponse Of(GiftableReward reward) =>
        new() { giftableType = reward.giftableType, giftableId = reward.giftableId, quantity = reward.amount };
}
