using Quorvin.Adventure;
using R3;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The stall with tools for the next journey.
public sealed class AdventureShopDialog : DialogBase<AdventureShopDialog, int, bool>
{
    const int PurchasedAmount = 1;

    readonly List<AdventureShopItemButton> goods = [];

    [Layout] readonly SceneObject contentRoot = null!;
    [Layout] readonly AdventureShopItemButton adventureShopItemThumbnailPrefab = null!;
    [Layout] readonly Text shopPointText = null!, itemTitle = null!, itemDescription = null!;
    [Layout] readonly Button purchaseButton = null!, closeButton = null!;

    AdventureShopItemButton? selected;

    protected override void OnCreated()
    {
        purchaseButton.OnOneClick(() => Ask(selected!));
        closeButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(true);

    public override void Show(int adventureId)
    {
        foreach (var product in Manager.Master.AdventureShopProduct.GetAdventureShopProductsByAdventureId(adventureId))
        {
            var item = adventureShopItemThumbnailPrefab.Object.Copy<AdventureShopItemButton>(contentRoot);
            item.Init(product, () => Select(item));
            goods.Add(item);
        }
        Select(null);
    }

    void Select(AdventureShopItemButton? item)
    {
        selected = item;
        goods.ForEach(other => other.SetSelected(other == item));
        (itemTitle.Value, itemDescription.Value) =
            (item?.AdventureSupport?.title ?? "", item?.AdventureSupport?.description ?? Localize.I.Get("JourneyStallHint"));
        Refresh();
    }

    void Refresh()
    {
        shopPointText.Value = $"{AdventureManager.I.ShopPoint}";
        purchaseButton.Interactable = selected is { IsThere: true } item && AdventureManager.I.ShopPoint >= item.ShopProduct.requireShopPoint;
    }

    void Ask(AdventureShopItemButton item) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("OrivelleAdventurePurchaseShopItemConfirmDialogTitle"),
        description = Localize.I.Format("OrivelleAdventurePurchaseShopItemConfirmDialogBody", item.ShopProduct.requireShopPoint, item.AdventureSupport?.title),
        backKeyEnable = false,
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("ConversionOkButton")),
    }).Where(buys => buys).Subscribe(_ => Buy(item));

    void Buy(AdventureShopItemButton item)
    {
        var task = new AdventureShopPurchaseTask(item.ShopProduct.id, PurchasedAmount);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                if (task.Response?.item is { } stack) Player.Item.AddOrUpdateItem(stack);
                AdventureManager.I.SetShopPoint(AdventureManager.I.ShopPoint - item.ShopProduct.requireShopPoint);
                Refresh();
                DialogUtil.showOkDialog(Localize.I.Get("OrivelleAdventurePurchaseShopItemResultDialogTitle"),
                    Localize.I.Format("OrivelleAdventurePurchaseShopItemResultDialogBody", item.AdventureSupport?.title));
            },
        });
    }
}
