namespace Quorvin.Scene;

/// A reward with its name, and how many there are, beside it.
public sealed class NamedReward : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, amount = null!;

    public void Show(GiftableReward reward)
    {
        icon.SetGiftItem(reward.giftableType, reward.giftableId, 0);
        icon.RegisterItemDetailPopup();
        title.Value = GiftableTypeHelper.GetTitleOfMaster(reward.giftableType, reward.giftableId);
        amount.Value = $"×{reward.amount:N0}";
        amount.Object.Active = reward.amount > 1;
    }
}
