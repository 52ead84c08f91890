using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Dialog;

/// A thing with its name and how many there are.
public sealed class ItemDescription : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, count = null!;

    protected override void OnCreated() => icon.RegisterItemDetailPopup();

    public void Set(ShopItemContent content)
    {
        icon.SetGiftItem(content.giftableType, content.giftableId, 0);
        title.Value = GiftItem.GetGiftName(content.giftableType, content.giftableId);
        count.Value = Localize.I.Format("MultiplyFormat", $"{content.amount:N0}");
    }
}
