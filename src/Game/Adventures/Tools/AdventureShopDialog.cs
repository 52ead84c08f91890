/*
 * Lists the tools a journey's shop sells and buys the chosen one with shop points. Show fills the
 * list and ends in Select(null); a press on an item leads to Select, which stores the choice,
 * writes the texts and calls Refresh. Refresh reads selected and the points in AdventureManager to
 * decide about the purchase button, so it must run after either changes. Buy sends the request and
 * updates the local state only on success.
 */
using Quorvin.Adventure;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The shop with tools for the next journey.
public sealed class AdventureShopDialog : DialogBase<AdventureShopDialog, int, bool>
{
    const int PurchasedAmount = 1;

    readonly List<AdventureShopItemButton> goods = [];

    [Layout] readonly SceneObject contentRoot = null!;
    [Layout] readonly AdventureShopItemButton adventureShopItemThumbnailPrefab = null!;
    [Layout] readonly Text shopPointText = null!, itemTitle = null!, itemDescription = null!, purchaseText = null!;
    [Layout] readonly Button purchaseButton = null!, closeButton = null!;

    AdventureShopItemButton? selected;

    protected override void OnCreated()
    {
        purchaseButton.OnOneClick(() => Buy(selected!));
        closeButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(true);

    public override void Show(int adventureId)
    {
        foreach (var product in Manager.Master.AdventureShopProduct.GetAdventureShopProductsByAdventureId(adventureId))
        {
            var item = adventureShopItemThumbnailPrefab.Object.Copy<AdventureShopItemButton>(contentRoot);
            // The variable is declared inside the loop, so each callback selects its own button.
            item.Init(product, () => Select(item));
            goods.Add(item);
        }
        // Runs after the goods are added, so that each of them gets its frame switched off and the
        // texts show the hint.
        Select(null);
    }

    void Select(AdventureShopItemButton? item)
    {
        selected = item;
        goods.ForEach(other => other.SetSelected(other == item));
        (itemTitle.Value, itemDescription.Value) =
            (item?.AdventureSupport?.title ?? "", item?.AdventureSupport?.description ?? Localize.I.Get("JourneyStallHint"));
        purchaseText.Value = item == null ? Localize.I.Get("JourneyBuy") : Localize.I.Format("JourneyBuyFor", item.ShopProduct.requireShopPoint);
        Refresh();
    }

    void Refresh()
    {
        shopPointText.Value = $"{AdventureManager.I.ShopPoint:N0}";
        // The first reason that applies is passed on, or null if there is none: for a price of
        // 100, 99 points give NotEnoughPoints and 100 give null.
        purchaseButton.OpenUnless(selected is not { } item ? "NothingChosenYet" : !item.IsThere ? "JourneyNotInStock"
            : AdventureManager.I.ShopPoint >= item.ShopProduct.requireShopPoint ? null : "NotEnoughPoints");
    }

    void Buy(AdventureShopItemButton item)
    {
        var task = new AdventureShopPurchaseTask(item.ShopProduct.id, PurchasedAmount);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                if (task.Response?.item is { } stack) Player.Item.AddOrUpdateItem(stack);
                // The price is subtracted once, in line with PurchasedAmount; raising that
                // constant would not change this sum.
                AdventureManager.I.SetShopPoint(AdventureManager.I.ShopPoint - item.ShopProduct.requireShopPoint);
                Refresh();
                DialogUtil.ShowOkDialog(Localize.I.Get("OrivelleAdventurePurchaseShopItemResultDialogTitle"),
                    Localize.I.Format("OrivelleAdventurePurchaseShopItemResultDialogBody", item.AdventureSupport?.title));
            },
        });
    }
}
