/*
 * Lets the player choose an amount of a product, previews what it costs and brings, and sends the
 * exchange to the server. Show fills the dialog and sets up the slider; its moves go to
 * OnSliderMove, which keeps selectCount and the preview in step. Request sends selectCount. On
 * success it updates the local product, closes with true and opens a dialog with the result; on an
 * error it closes with false. The handlers wired in Load read the argument when they run, so Show
 * must have set it by then.
 */
using R3;

namespace Quorvin.Scene;

/// Asks how many times the player wants to exchange something. True when she has.
public sealed class ExchangeMultipleItemConfirmDialog : DialogBase<ExchangeMultipleItemConfirmDialog, ExchangeMultipleItemConfirmDialog.Argument, bool>
{
    /// <param name="refused">Runs when the server has refused because the list is outdated.</param>
    public sealed record Argument(ShopCategory category, ShopItemInfo shopItem, Action refused);

    const int ExchangeUpperLimit = 9999, PossessionUpperLimit = 99_999_999;

    /// These refusals need no more than the server's message.
    static readonly List<Reason> HandlingErrorCodes =
    [
        Reason.Ended, Reason.RosterFull, Reason.SoldOut, Reason.SaleEnded, Reason.NotSoMany, Reason.NoStars, Reason.NoBudget, Reason.NoItems,
    ];

    /// <summary>
    /// Replaced at each Show. Item and IsCounted read through it, so they follow the product now
    /// shown.
    /// </summary>
    Argument argument = null!;
    int selectCount;

    [Layout] readonly Slider amountSlider = null!;
    [Layout] readonly ExchangeItemProductIcon productIcon = null!;
    [Layout] readonly ShopCategoryIcon exchangeIcon = null!;
    [Layout] readonly PurchaseItemIconLimit limit = null!;
    [Layout] readonly EndAtTimeParts endAt = null!;
    [Layout] readonly Text exchangeTitle = null!, use = null!, descriptionText = null!, exchangeAmount = null!, maxExchangeText = null!;
    [Layout] readonly Text beforePossessionAmount = null!, afterPossessionAmount = null!, decreaseAmount = null!, beforeReceiveAmount = null!,
        afterReceiveAmount = null!, increaseAmount = null!;
    [Layout] readonly SceneObject receiveAmountBase = null!;
    [Layout] readonly Button increaseButton = null!, decreaseButton = null!, cancel = null!, confirm = null!, photoLootBoxLineupButton = null!,
        actOnSpecifiedCommercialTransactionsButton = null!;

    ShopItemInfo Item => argument.shopItem;
    /// <summary>
    /// Whether an owned amount can be given for the product: it isn't combined and its first
    /// content is of a counted type. This decides both the preview of what is received and whether
    /// the result dialog gets an amount or null.
    /// </summary>
    bool IsCounted => !Item.IsCombine() && GiftableTypeHelper.IsCounted(Item.GiftableTypeFirstContent);

    public override void Load()
    {
        Own(amountSlider.Changes.Subscribe(OnSliderMove));
        // The buttons change just the slider's value. The slider's report then updates the count
        // and the texts, so dragging and pressing share one path.
        increaseButton.OnClick(() => amountSlider.Value++);
        decreaseButton.OnClick(() => amountSlider.Value--);
        cancel.OnOneClick(() => Close(false));
        confirm.OnOneClick(Request);
        // Built at the click, so amount and price match the current selectCount. An end of
        // int.MaxValue means that there is no end, and the term is left out.
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6ExchangeMultipleItemConfirmAmountOfServicesProvided",
                Item.title, selectCount),
            sellingPrice = Item.ConsumableAmountFirstRequirement * selectCount,
            termOfService = Item.endAt < int.MaxValue ? new(Item.startAt, Item.endAt) : null,
        }));
        photoLootBoxLineupButton.OnOneClick(() => MemorialPhotoLootBoxLineupDialog.Open(Item.GiftableIdFirstContent));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument shown)
    {
        argument = shown;
        exchangeTitle.Value = Item.title;
        use.Value = Item.IsCombine() ? "" : ItemDescription.Of(Item.GiftableTypeFirstContent, Item.GiftableIdFirstContent).Use;
        descriptionText.Value = Item.description;
        productIcon.SetIcon(Item);
        exchangeIcon.Set(argument.category.spriteName);
        limit.Set(Item);
        endAt.SetTimeLimit(Item.EndAt, Item.isOnSale);
        // One requirement paid in stars is enough, even if it isn't the first.
        actOnSpecifiedCommercialTransactionsButton.Object.Active =
            Item.requirements.Exists(price => GiftableTypeHelper.IsStar(price.consumableType, price.consumableId));
        // Must be set before OnSliderMove runs below, which fills the received amounts only while
        // this is active.
        receiveAmountBase.Active = IsCounted;
        photoLootBoxLineupButton.Object.Active = GiftableTypeHelper.IsMemorialPhoto(Item.GiftableTypeFirstContent);

        // The smaller limit wins: 12,000 possible exchanges give 9999, and 7 give 7.
        int most = Math.Min(Item.CanExchangeAmount(), ExchangeUpperLimit);
        maxExchangeText.Value = $"{most}";
        // With only one available there is nothing to choose, and the slider stands at its end.
        (amountSlider.Min, amountSlider.Max, amountSlider.Interactable) = (most == 1 ? 0 : 1, most, most > 1);
        amountSlider.Value = 1;
        // Called directly so that the preview is filled without relying on the slider to report a
        // change, for example when it already stood at 1 for the last product.
        OnSliderMove(1);
    }

    public void OnSliderMove(float x)
    {
        selectCount = (int)x;
        exchangeAmount.Value = $"{selectCount}";
        // At 30 a piece, 4 selected and 200 owned, the price is 120, and the texts show 200 before
        // and 80 after.
        int price = Item.ConsumableAmountFirstRequirement * selectCount, stock = Item.GetPossessionFirstRequirement;
        decreaseAmount.Value = Localize.I.Format("ShopExchangeItemdecreaseAmount", $"{price:N0}");
        (beforePossessionAmount.Value, afterPossessionAmount.Value) = (Written(stock), Written(stock - price));
        if (receiveAmountBase.Active)
        {
            // Computed as long because the product can exceed an int: 1,000,000 pieces times 9999
            // is 9,999,000,000.
            long received = (long)Item.ProductAmountFirstContent * selectCount, held = Item.GetPossessionFirstContent;
            increaseAmount.Value = Localize.I.Format("ShopExchangeItemincreaseAmount", $"{received:N0}");
            (beforeReceiveAmount.Value, afterReceiveAmount.Value) = (Written(held), Written(held + received));
        }
        (increaseButton.Interactable, decreaseButton.Interactable) = (selectCount < (int)amountSlider.Max, selectCount > 1);
    }

    static string Written(long amount) => amount.UpTo(PossessionUpperLimit);

    void Request()
    {
        // The last value is the price of one piece, not the total; the amount goes separately.
        var exchange = new ShopProductsPurchaseTask(argument.category.id, Item.id, selectCount, Item.ConsumableAmountFirstRequirement);
        NetworkManager.I.Connect(new(exchange)
        {
            OnSuccess = () =>
            {
                // The product object is shared with the list behind the dialog, which redraws its
                // cards from it once this closes with true. The changes to the product therefore
                // have to come before Close.
                Item.RequirementsSubtract(selectCount);
                Item.boughtCount += selectCount;
                Player.ItemObtainingRoute.SoldOutShopProduct(Item);
                Close(true);
                // Added photos get their own dialog in place of the usual result.
                if (exchange.AddedPhotos.Count > 0) LootBoxConversionDialog.Open(exchange.AddedPhotos);
                else ExchangeItemResultDialog.Open(new(Item.TitleFor(selectCount), IsCounted ? Item.GetPossessionFirstContent : null,
                    Item.GiftableTypeFirstContent, Item.GiftableIdFirstContent) { Joined = exchange.Joined });
            },
            OnError = error =>
            {
                Close(false);
                // A code outside the list gets the general error dialog and ends there. A listed
                // one shows the server's message and then runs refused, with which the exchange
                // scene fetches its sections again.
                if (!HandlingErrorCodes.Contains(error.Code))
                {
                    NetworkManager.ShowApiErrorDialog(error);
                    return;
                }
                DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage);
                argument.refused();
            },
        });
    }
}
