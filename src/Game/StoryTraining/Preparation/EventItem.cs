/*
 * Shows the item belonging to an event story, and opens a shop on a click. SetStory picks the item
 * and remembers the story's shop entry; the button reads that entry only when it is clicked, so
 * its handler is attached once.
 */
using Quorvin.Model.Master;

namespace Quorvin.Success;

/// The item that an event story's points are converted to, and a button to its shop.
public sealed class EventItem : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, amountText = null!;
    [Layout] readonly Button shopButton = null!;

    /// <summary>
    /// Null for an event story that has only a conversion rate. The button then opens the general
    /// shop instead of the event's category.
    /// </summary>
    SuccessEventShopItem? shopItem;

    protected override void OnCreated() => shopButton.OnOneClick(() =>
    {
        if (shopItem is { } item) ShopExchangeItemScene.ChangeSceneDirectlyWithExpiredCheck(item.shopCategoriesId, null);
        else ShopExchangeItemScene.ChangeSceneDirectly(ConstantShopCategories.ConstantShopCategoryKey.BondsMemory, null);
    });

    /// Hidden for a story without such an item.
    public void SetStory(UserSuccessStory story)
    {
        // The shop item takes precedence over the conversion rate. Stories that aren't events are
        // hidden even if they have either.
        shopItem = story.SuccessEventShopItem;
        if (!story.isEvent) Object.Active = false;
        else if (shopItem != null) SetComponent(shopItem.giftableType, shopItem.giftableId);
        else if (story.conversionRateMaster is { } rate) SetComponent(rate.giftableType, rate.giftableId);
        else Object.Active = false;
    }

    void SetComponent(string type, int id)
    {
        // Needed because an earlier story may have hidden this object.
        Object.Active = true;
        icon.SetGiftItem(type, id, 0);
        title.Value = GiftableTypeHelper.GetTitleOfMaster(type, id);
        amountText.Value = $"{GiftableTypeHelper.GetAmount(type, id):N0}";
    }
}
