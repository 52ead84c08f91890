namespace Quorvin.Scene;

/// The picture of a product: its own, or that of the first item in it.
public sealed class ExchangeItemProductIcon : Component
{
    [Layout] readonly GiftableObjectIcon productIcon = null!;

    protected override void OnCreated() => productIcon.RegisterItemDetailPopup();

    public void SetIcon(ShopItemInfo item)
    {
        if (item.iconImagePath != "") productIcon.SetItemIcon(item.iconImagePath);
        else productIcon.SetGiftItem(item.GiftableTypeFirstContent, item.GiftableIdFirstContent, 0);
    }
}
