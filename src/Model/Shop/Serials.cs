namespace Quorvin.Model;

/// What a serial code has brought.
public class Serials
{
    public List<SerialReward> rewards = [];

    public string GetDialogMessage() => Localize.I.Format("SerialRewardDialogFormat", string.Concat(rewards.Select(reward =>
        Localize.I.Format("GiftItemTitle", GiftableTypeHelper.GetTitleOfMaster(reward.giftableType, reward.giftableId),
            GiftableTypeHelper.AmountOf(reward.giftableType, reward.quantity)) + "\n")));
}
