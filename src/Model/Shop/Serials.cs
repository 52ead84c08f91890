namespace Quorvin.Model;

/// The rewards for a serial code.
public class Serials
{
    public List<SerialReward> rewards = [];

    /// <summary>
    /// Each reward ends with a line break, the last one too; without rewards, the inserted text is
    /// empty.
    /// </summary>
    public string GetDialogMessage() => Localize.I.Format("SerialRewardDialogFormat", string.Concat(rewards.Select(reward =>
        GiftableTypeHelper.TitleWithAmount(reward.giftableType, reward.giftableId, reward.quantity) + "\n")));
}
