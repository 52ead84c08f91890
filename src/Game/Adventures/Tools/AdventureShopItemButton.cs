/*
 * Shows one shop product with its picture, name, price and arrival time, and reports presses on
 * it. Init must supply the product and the callback before the button is of use; the shop dialog
 * then reads ShopProduct, AdventureSupport and IsThere from it and marks the choice through
 * SetSelected.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A tool in the shop. Some are not sold until a few days have passed.
public sealed class AdventureShopItemButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject selectedFrame = null!, availableTime = null!;
    [Layout] readonly GiftableObjectIcon itemThumbnail = null!;
    [Layout] readonly Text nameText = null!, availableTimeText = null!, requireShopPointText = null!;

    Action? onClick;

    public AdventureShopProduct ShopProduct { get; private set; } = new();
    public ItemAdventureSupport? AdventureSupport { get; private set; }

    /// <summary>
    /// Compared with the clock at each read, and strictly: at exactly AvailableTime the tool is not
    /// there yet.
    /// </summary>
    public bool IsThere => ShopProduct.AvailableTime < TimeManager.Now;

    /// <summary>
    /// Registered once; onClick is looked up at the press, so Init can set it afterwards.
    /// </summary>
    protected override void OnCreated() => button.OnOneClick(() => onClick?.Invoke());

    public void Init(AdventureShopProduct adventureShopProduct, Action onClickAction)
    {
        (ShopProduct, AdventureSupport, onClick) = (adventureShopProduct, Manager.Master.ItemAdventureSupport.Get(adventureShopProduct.itemAdventureSupportId),
            onClickAction);
        itemThumbnail.SetGiftItem($"{GiftableType.Item}::{ItemType.AdventureSupport}", ShopProduct.itemAdventureSupportId, 0);
        (nameText.Value, requireShopPointText.Value) = (AdventureSupport?.title ?? "", $"{ShopProduct.requireShopPoint}");
        // IsThere reads ShopProduct, so the product has to be assigned first.
        availableTime.Active = !IsThere;
        availableTimeText.Value = $"{ShopProduct.AvailableTime:MM/dd HH:mm}{Localize.I.Get("AdventureShopArrival")}";
    }

    public void SetSelected(bool isSelected) => selectedFrame.Active = isSelected;
}
