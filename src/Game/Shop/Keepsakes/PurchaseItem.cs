/*
 * Base of the cards in the keepsake corner. Set fills the card and keeps the product and the
 * limit, which the button handlers read when they are clicked. A click on the purchase button
 * passes stock, expiry and monthly limit checks before the owner hears of it through
 * OnPurchaseButtonClicked.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// An available keepsake.
public abstract class PurchaseItem : Component
{
    int billingLimit;

    [Layout] readonly Text titleText = null!, remainTime = null!, price = null!;
    [Layout] readonly SceneObject saleIcon = null!, remainTimeBase = null!, purchaseLimitMask = null!;
    [Layout] readonly Image thumbnail = null!;
    [Layout] readonly Button purchaseButton = null!, descriptionButton = null!;

    public Action<IapProduct>? OnPurchaseButtonClicked { get; set; }

    /// <summary>
    /// Starts as an empty product, so that the handlers have a model even before Set.
    /// </summary>
    protected IapProduct ItemModel { get; private set; } = new();

    protected override void OnCreated()
    {
        purchaseButton.OnOneClick(Purchase);
        descriptionButton.OnOneClick(() => CombineItemContentsDialog.Open(new(ItemModel.title, ItemModel.AllContents())));
    }

    /// <param name="limit">The player's monthly spending limit.</param>
    public virtual void Set(IapProduct item, int limit)
    {
        (ItemModel, billingLimit) = (item, limit);
        titleText.Value = item.title;
        thumbnail.Picture = IconAtlasManager.I.GetItemIcon(item.iconImagePath);
        saleIcon.Active = item.displaySaleIcon;
        // Null means that no remaining time is shown, and its background is hidden as well.
        string? left = TimeLeft.Until(TimeUtil.FromUnixTime(item.endAt));
        (remainTimeBase.Active, remainTime.Value) = (left != null, left ?? "");
        price.Value = PurchaseItemHelper.PriceOf(item);
        descriptionButton.Object.Active = item.contents.Count > 0;
        purchaseLimitMask.Active = PurchaseItemHelper.IsMonthlyLimitExceeded(item, limit);
    }

    void Purchase()
    {
        // A totalCount of 0 means no limit on the number. With 3 of 3 bought, the click does
        // nothing.
        if (ItemModel.totalCount > 0 && ItemModel.boughtCount >= ItemModel.totalCount) return;
        // Checked at the click, because the product may have expired while the card was on screen.
        if (ItemModel.endAt < TimeManager.ClientTimeStamp)
            DialogUtil.ShowOkDialog(Localize.I.Get("PurchaseProductFailedTitle"), Localize.I.Get("ShopProductHasExpired"), DialogManager.CloseAll);
        else if (!PurchaseItemHelper.IsMonthlyLimitExceeded(ItemModel, billingLimit)) OnPurchaseButtonClicked?.Invoke(ItemModel);
    }
}
