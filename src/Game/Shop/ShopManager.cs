using System.Collections;
using Quorvin.Iap;
using Quorvin.Iap.Android;

namespace Quorvin.Manager;

/// The front of the store. Each slot holds one handler: whoever sets it takes the place of the one before.
public sealed class ShopManager : PersistentSingleton<ShopManager>
{
    const string StartDash = "Schedule::Individual::StartDash";

    /// What failed for a reason that the player should know. The server names it by its code.
    static readonly Dictionary<string, (string Title, string Body)> KnownFailures = new()
    {
        ["240000"] = ("PurchaseFinishedTitle", "ShopUnConsumedItemConsumeFinishedBody"),
        ["50002"] = ("PurchaseProductFailedTitle", "ShopProductHasExpired"),
    };

    IStoreConnector bindStore = null!;
    int starsBefore;

    public Action? InitSuccessedEvent { get; set; }
    public Action<IapProductList>? ProductsReceivedEvent { get; set; }
    public Action<string>? ReceiveErrorEvent { get; set; }
    public Action? PurchaseResultDialogShowEvent { get; set; }
    public Action<IapProduct?>? PurchaseSuccessEvent { get; set; }
    public Action? PurchaseDelayEvent { get; set; }
    public Action<IapProductList>? FetchSuccessedEvent { get; set; }
    public Action<string>? FetchFailedEvent { get; set; }

    /// Shows the goods anew, after something that was left behind has been received.
    public Func<IEnumerator>? InitStoreCoroutine { get; set; }

    public bool IsStoreInitialized { get; private set; }

    static int Stars => Player.User.User?.Star ?? 0;

    protected override void OnReady() => Use(new IapManagerAndroid(new KeepsakeStore()));

    /// Another store takes the place of the one before.
    public void Use(IStoreConnector store)
    {
        (bindStore, IsStoreInitialized) = (store, false);
        store.InitStoreSucceededEvent += () =>
        {
            IsStoreInitialized = true;
            InitSuccessedEvent?.Invoke();
        };
        store.InitStoreFailedEvent += error => Fail("PurchaseShopInitErrorTitle", "PurchaseShopInitErrorBody", error);
        store.FetchProductsSucceededEvent += products => FetchSuccessedEvent?.Invoke(products);
        store.FetchProductsFailedEvent += error => FetchFailedEvent?.Invoke(error);
        store.ProductListRequestSucceededEvent += products => ProductsReceivedEvent?.Invoke(products);
        store.ProductListRequestFailedEvent += error => Fail("PurchaseShopInitErrorTitle", "PurchaseProductListErrorBody", error);
        store.PurchaseProductSucceededEvent += ShowResult;
        store.PurchaseProductDelayEvent += TellDelay;
        store.PurchaseProductFailedEvent += error =>
        {
            var (title, body) = KnownFailures.GetValueOrDefault(error, ("PurchaseProductFailedTitle", "PurchaseCancelledBody"));
            Fail(title, body, error);
        };
        store.PurchaseProductCancelledEvent += error => ShowPurchaseErrorDialog("PurchaseCancelledTitle", "PurchaseCancelledBody", error);
        store.ProcessUnconsumedTransactions += () => OfferRecovery(store.HasUnConsumedTransactions, store.RestoreUnConsumedTransactions);
        store.ProcessUngaveTransactions += () => OfferRecovery(store.HasUngaveTransactions, store.RestoreUngaveTransactions);
        store.OnEnable();
    }

    public void Init()
    {
        if (!IsStoreInitialized) bindStore.InitStore(IapParameterStore.I?.GetGooglePlayDeveloperKey() ?? "");
    }

    public bool IsStoreAvailable() => IsStoreInitialized && bindStore.IsStoreAvailable();
    public void FetchProducts() => bindStore.FetchProducts();
    public List<IapProduct> GetProducts() => bindStore.Products?.GetIapProducts() ?? [];
    public void RequestProducts(List<IapProduct> products) => bindStore.RequestProducts(products.ConvertAll(product => product.productId));

    public void Purchase(string productId)
    {
        Log.Info($"Buying {productId}");
        starsBefore = Stars;
        bindStore.PurchaseProduct(productId);
    }

    void Fail(string title, string description, string error)
    {
        Log.Error($"[ShopManager] {error}");
        ShowPurchaseErrorDialog(title, description, error);
    }

    void ShowPurchaseErrorDialog(string title, string description, string error)
    {
        ReceiveErrorEvent?.Invoke(error);
        DialogUtil.showOkDialog(Localize.I.Get(title), Localize.I.Get(description));
    }

    // What was left behind may not be listed any more, but the gems have become more.
    void ShowResult(IapTransactionBase transaction)
    {
        var product = GetProducts().Find(product => product.productId == transaction.productId);
        PurchaseResultDialogShowEvent?.Invoke();
        PurchaseStarResultDialog.Ask(new(Stars - starsBefore, Stars), _ => PurchaseSuccessEvent?.Invoke(product));
        MarketingService.TrackEvent("購買部_【完了】ミルベクスター購入_購入");
        if (product?.individualType == StartDash) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PurchaseStartDashStar);
        MarketingService.SetUserProfile("購買部_ミルベクスター購入_最終購入日", TimeManager.Now);
    }

    void TellDelay()
    {
        PurchaseDelayEvent?.Invoke();
        DialogUtil.showOkDialog(Localize.I.Get("PurchaseProductDelayTitle"), Localize.I.Get("PurchaseProductDelayBody"), DialogManager.CloseAll);
    }

    void OfferRecovery(Func<bool> exists, Action restore)
    {
        if (!exists()) return;
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("ShopUnConsumedItemFoundHeader"),
            description = Localize.I.Get("ShopUnConsumedItemFoundBody"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Confirm")),
            cancelButton = null,
        }, _ =>
        {
            if (!exists())
            {
                DialogUtil.showOkDialog(Localize.I.Get("ShopUnConsumedItemFoundHeader"), Localize.I.Get("ShopUnConsumedItemConsumeFinishedBody"));
                return;
            }
            starsBefore = Stars;
            Run(AfterProcessUnfinishedTransactions());
            restore();
        });
    }

    IEnumerator AfterProcessUnfinishedTransactions()
    {
        bool waiting = true, failed = false;
        ReceiveErrorEvent = _ => (failed, waiting) = (true, false);
        PurchaseSuccessEvent = _ => waiting = false;
        PurchaseDelayEvent = PurchaseResultDialogShowEvent = () => waiting = false;
        while (waiting) yield return null;
        if (!failed && InitStoreCoroutine != null) yield return InitStoreCoroutine();
    }
}
