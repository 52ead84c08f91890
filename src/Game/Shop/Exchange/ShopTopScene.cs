/*
 * Runs the front page of the store, whose buttons lead to purchase dialogs and to the exchange.
 * OnCreated wires the buttons and watches the player's page data for the two sale marks. An offer
 * set through Offer waits in Untold until SceneStart takes it out at the next visit.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// The school store with all its sections.
[TipsTag("common")]
[SceneManifest("ShopTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ShopTopScene : SceneBase<ShopTopScene>
{
    /// <summary>
    /// Static, so an offer can be left while no store scene exists. Null means that none is
    /// waiting, and a newer offer replaces one not yet shown.
    /// </summary>
    static readonly PerWorld<IndividualTimingSale?> Untold = new(() => null);

    [Layout] readonly Button purchaseStar = null!, purchaseHistory = null!, ageLimitationWarning = null!, purchaseCapacity = null!, purchaseAct = null!;
    [Layout] readonly Button exchangeItem = null!, warehouseCapacityExtension = null!;
    [Layout] readonly SceneObject starSaleIcon = null!, itemSaleIcon = null!;

    /// An offer that is shown once at the next visit, unless the player has bought it by then.
    public static IndividualTimingSale? Offer { set => Untold.Value = value; }

    protected override void OnCreated()
    {
        purchaseStar.OnOneClick(DialogUtil.ShowPurchaseStarDialog);
        purchaseHistory.OnOneClick(() => PurchaseHistoryDialog.Open());
        ageLimitationWarning.OnOneClick(() => AgeLimitationWarningDialog.Open());
        purchaseCapacity.OnOneClick(() => AddCharacterCapacityButton.OpenExtension());
        purchaseAct.OnOneClick(() => MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: false)));
        warehouseCapacityExtension.OnOneClick(WarehouseCapacityExtensionConfirmDialog.OpenExtension);
        exchangeItem.OnOneClick(() =>
        {
            MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToShopExchange);
            ShopExchangeItemScene.ChangeScene();
        });
        Watch(() => Player.Mypage.Data?.mypage?.icon, ShowSales);
    }

    protected override void SceneStart()
    {
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToShop);
        if (Untold.Value is not { } offer) return;
        // Cleared before the check below, so an offer is used up by the visit even if its dialog
        // doesn't open.
        Untold.Value = null;
        // The offer counts as still open while the page data reports an individual sale. Missing
        // data counts as no sale.
        if (Player.Mypage.Data?.mypage?.icon.hasIndividualSale == true) IndividualTimingSaleDialog.Open(offer.ImagePath);
    }

    void ShowSales(MypageIcon? icon)
    {
        // Without page data both marks are hidden. The mark for stars follows KeepsakeWaits, the
        // one for items ExchangeIsCheaper.
        itemSaleIcon.Active = icon?.ExchangeIsCheaper == true;
        starSaleIcon.Active = icon?.KeepsakeWaits == true;
    }
}
