namespace Quorvin.Scene;

/// One reward for a place in a ranking, with its name and amount.
public sealed class PlaceReward : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, count = null!;

    public void Show(GiftableReward reward)
    {
        icon.SetGiftItem(reward.giftableType, reward.giftableId, 0);
        icon.RegisterItemDetailPopup();
        title.Value = GiftableTypeHelper.GetTitleOfMaster(reward.giftableType, reward.giftableId);
        count.Value = GiftableTypeHelper.AmountOf(reward.giftableType, reward.amount);
        count.Object.Active = reward.amount > 1;
    }
}
