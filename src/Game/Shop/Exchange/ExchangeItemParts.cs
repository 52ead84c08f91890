/*
 * Fills the card of one product and keeps it current. SetData stores the product, sets what
 * depends on it alone and then calls ShowPrice for the limit, button, price and sold-out mark. A
 * watch calls ShowPrice again when the player can or can no longer afford the product, or has
 * bought it. The click handlers use the stored product, so SetData has to come before a click.
 */
namespace Quorvin.Scene;

/// A product of the exchange.
public sealed class ExchangeItemParts : Component
{
    ShopItemInfo? itemInfo;
    string currency = "";

    [Layout] readonly Text titleText = null!, useText = null!;
    [Layout] readonly Button exchangeButton = null!, contentsDescriptionButton = null!;
    [Layout] readonly ExchangeItemProductIcon productIconRoot = null!;
    [Layout] readonly SceneObject saleIcon = null!, soldOut = null!, use = null!;
    [Layout] readonly PurchaseItemIconLimit limit = null!;
    [Layout] readonly EndAtTimeParts endAtTime = null!;
    [Layout] readonly ExchangeItemProp price = null!;

    public Action<ShopItemInfo>? OnClickItem { get; set; }

    protected override void OnCreated()
    {
        // Reads the field at the time of the click, so a card that was filled again passes on its
        // latest product.
        exchangeButton.OnOneClick(() => OnClickItem?.Invoke(itemInfo!));
        contentsDescriptionButton.OnOneClick(() => CombineItemContentsDialog.Open(new(itemInfo!.title, itemInfo.contents)));
        // The player's items may change while the card is visible.
        Watch(() => (itemInfo?.CanExchange, itemInfo?.boughtCount), _ => ShowPrice());
    }

    /// <param name="spriteName">The picture of the currency.</param>
    public void SetData(ShopItemInfo item, string spriteName)
    {
        (itemInfo, currency) = (item, spriteName);
        titleText.Value = item.IsCombine() ? item.title : item.TitleFor(1);
        productIconRoot.SetIcon(item);
        string? word = item.IsCombine() ? null : ItemUses.WordOf(item.GiftableTypeFirstContent, item.GiftableIdFirstContent);
        use.Active = word != null;
        if (word != null) useText.Key = word;
        saleIcon.Active = item.isOnSale;
        // Must precede ShowPrice, which hides the end date of a sold-out product; the other way
        // round, this call could show it again.
        endAtTime.SetTimeLimit(item.EndAt, item.isOnSale);
        contentsDescriptionButton.Object.Active = item.IsCombine();
        ShowPrice();
    }

    void ShowPrice()
    {
        // The watch exists from creation on, when there may be no product yet.
        if (itemInfo == null) return;
        limit.Set(itemInfo);
        // Being sold out goes before being too dear: at the purchase limit, the reason is
        // "ExchangeSoldOut" even if the player couldn't pay either.
        exchangeButton.OpenUnless(itemInfo.CanExchange ? null : itemInfo.IsPurchaseLimit() ? "ExchangeSoldOut" : "ExchangeTooDear");
        (soldOut.Active, price.Object.Active) = (itemInfo.IsPurchaseLimit(), !itemInfo.IsPurchaseLimit());
        if (itemInfo.IsPurchaseLimit()) endAtTime.Object.Active = false;        // for sold-out products, the end date is irrelevant
        if (itemInfo.requirements.Count > 1) Log.ErrorOnce("Only one price is shown, but the exchange asks for several");
        if (itemInfo.RequirementExists()) price.Set(currency, itemInfo.requirements[0], itemInfo.isOnSale);
    }
}
