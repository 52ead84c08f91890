using System.Collections;
using Quorvin.Iap;

namespace Quorvin.Dialog;

/// The steps that the keepsake corner takes before and after a purchase.
public static class PurchaseStarDialogHelper
{
    const int Unknown = -1;

    /// Initializes the store and requests the products. They arrive later, with the store's data.
    public static IEnumerator InitStoreAsCoroutine(Action<IapProductList> onProductsReceived)
    {
        using var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        var shop = ShopManager.I;
        bool waiting = true;
        if (!shop.IsStoreInitialized)
        {
            shop.InitSuccessedEvent = () => waiting = false;
            shop.ReceiveErrorEvent = _ => waiting = false;
            shop.Init();
            while (waiting) yield return null;
        }
        if (!shop.IsStoreInitialized) yield break;

        waiting = true;
        shop.FetchSuccessedEvent = _ => waiting = false;
        shop.FetchFailedEvent = _ => waiting = false;
        shop.FetchProducts();
        while (waiting) yield return null;
        shop.ProductsReceivedEvent = onProductsReceived;
        shop.RequestProducts(shop.GetProducts());
    }

    /// Both pages say that there is nothing to pay.
    public static void ShowPage(string name) => WebPageDialog.Open(new($"{GameDefine.StaticHTMLServerUrl}/{name}"));

    /// Asks for a confirmation before a package is paid for. A free one is taken at once, because its card lists the contents.
    public static IEnumerator WaitForItemPackageDetailDialog(IapProduct product, Action<bool> result)
    {
        if (product.isPackageDeal && !product.IsFree) yield return ItemPackageDetailDialog.Ask(product, result);
        else result(true);
    }

    /// Tells the player once when the limit for her age has changed, unless her previous age is unknown.
    public static void NotifyAgeLimitChangedIfRequired()
    {
        if (PurchaseAgeLimitManager.CurrentAge is not { } now) return;
        int before = PrefUtil.GetInt(PurchaseAgeLimitManager.AgeOnLastShownPrefKey, Unknown);
        int limit = PurchaseAgeLimitManager.GetLimitPerMonth(now);
        if (before != Unknown && now != before && limit != PurchaseAgeLimitManager.GetLimitPerMonth(before))
        {
            int youngest = PurchaseAgeLimitManager.OrderedAgePricePairs.LastOrDefault(band => band.ageCap < now)?.ageCap + 1 ?? 0;
            DialogUtil.ShowOkDialog(Localize.I.Get("AgeIncreasedDialogTitle"), PurchaseAgeLimitManager.IsAdult(now)
                ? Localize.I.Format("AgeIncreasedDialogBodyAdult", PurchaseAgeLimitManager.AdultAge)
                : Localize.I.Format("AgeIncreasedDialogBodyChild", youngest, limit));
        }
        PrefUtil.SetInt(PurchaseAgeLimitManager.AgeOnLastShownPrefKey, now);
        PrefUtil.Save();
    }

    /// Compares contents regardless of their order.
    public static bool IsSameContentsProduct(IapProduct a, IapProduct b)
    {
        if ((a.quantity, a.additionalQuantity, a.contents.Count) != (b.quantity, b.additionalQuantity, b.contents.Count)) return false;
        var left = b.contents.ToList();
        return a.contents.TrueForAll(left.Remove);
    }
}
