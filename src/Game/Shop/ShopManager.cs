/*
 * Runs purchases for the shop's screens: it passes requests to a store connector and turns the
 * connector's events into dialogs, handler calls and tracking. Purchase fills a queue and buys one
 * product at a time; Receive collects each success and starts the next, until ShowResult shows
 * them together. Stop ends the queue early on a failure, cancellation or delay. Purchases left
 * over from earlier go through OfferRecovery and come back by the same Receive. The fields wanted,
 * received and starsBefore belong to one round, and Begin must reset them before a purchase or a
 * restore starts.
 */
using System.Collections;
using Quorvin.Iap;
using Quorvin.Iap.Android;

namespace Quorvin.Manager;

/// The interface for buying products. Each of its events has a single handler: setting one replaces the previous one.
public sealed class ShopManager : PersistentSingleton<ShopManager>
{
    const string StartDash = "Schedule::Individual::StartDash";

    /// The failures with a special text, by the name of the server's reason.
    static readonly Dictionary<string, (string Title, string Body)> KnownFailures = new()
    {
        [nameof(Reason.UsedReceipt)] = ("PurchaseFinishedTitle", "ShopUnConsumedItemConsumeFinishedBody"),
        [nameof(Reason.SaleEnded)] = ("PurchaseProductFailedTitle", "ShopProductHasExpired"),
    };

    readonly List<IapProduct?> received = [];       // not shown yet
    Queue<string> wanted = [];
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

    /// Shows the products again after an unfinished purchase was completed.
    public Func<IEnumerator>? InitStoreCoroutine { get; set; }

    public bool IsStoreInitialized { get; private set; }

    static int Stars => Player.User.User?.Star ?? 0;

    protected override void OnReady() => Use(new IapManagerAndroid(new KeepsakeStore()));

    /// Replaces the store.
    public void Use(IStoreConnector store)
    {
        (bindStore, IsStoreInitialized) = (store, false);
        store.InitStoreSucceededEvent += () =>
        {
            // Set before the event, so that its handler already sees an initialized store.
            IsStoreInitialized = true;
            InitSuccessedEvent?.Invoke();
        };
        store.FetchProductsSucceededEvent += products => FetchSuccessedEvent?.Invoke(products);
        store.FetchProductsFailedEvent += error => FetchFailedEvent?.Invoke(error);
        store.ProductListRequestSucceededEvent += products => ProductsReceivedEvent?.Invoke(products);
        store.ProductListRequestFailedEvent += error => Fail("PurchaseShopInitErrorTitle", "PurchaseProductListErrorBody", error);
        store.PurchaseProductSucceededEvent += Receive;
        store.PurchaseProductDelayEvent += () => Stop(TellDelay);
        store.PurchaseProductFailedEvent += error =>
        {
            // The error is the name of a reason: "SaleEnded" finds the text for an expired
            // product, and a name without an entry gets the general pair.
            var (title, body) = KnownFailures.GetValueOrDefault(error, ("PurchaseProductFailedTitle", "PurchaseCancelledBody"));
            Stop(() => Fail(title, body, error));
        };
        // A cancellation bypasses Fail, so it isn't logged as an error.
        store.PurchaseProductCancelledEvent += error =>
            Stop(() => ShowPurchaseErrorDialog("PurchaseCancelledTitle", "PurchaseCancelledBody", error));
        store.ProcessUnconsumedTransactions += () => OfferRecovery(store.HasUnConsumedTransactions, store.RestoreUnConsumedTransactions);
        store.ProcessUngivenTransactions += () => OfferRecovery(store.HasUngivenTransactions, store.RestoreUngivenTransactions);
    }

    /// <summary>
    /// Does nothing once the store is initialized. IapManagerAndroid reports success within this
    /// call, so InitSuccessedEvent must be set beforehand.
    /// </summary>
    public void Init()
    {
        if (!IsStoreInitialized) bindStore.InitStore(IapParameterStore.I?.GetGooglePlayDeveloperKey() ?? "");
    }

    public void FetchProducts() => bindStore.FetchProducts();
    public List<IapProduct> GetProducts() => bindStore.Products?.GetIapProducts() ?? [];
    public void RequestProducts(List<IapProduct> products) => bindStore.RequestProducts(products.ConvertAll(product => product.productId));

    /// Buys one product after another, and shows all results together.
    public void Purchase(params IEnumerable<string> productIds)
    {
        Begin(productIds);
        PurchaseNext();
    }

    void Begin(IEnumerable<string> productIds)
    {
        received.Clear();
        (wanted, starsBefore) = (new(productIds), Stars);
    }

    void PurchaseNext()
    {
        // Dequeue throws on an empty queue, so Purchase needs at least one id, and Receive checks
        // the count first.
        string productId = wanted.Dequeue();
        Log.Info($"Buying {productId}");
        bindStore.PurchaseProduct(productId);
    }

    // Shows the completed purchases first.
    void Stop(Action tell)
    {
        // Nothing more is bought in this round. If a, b and c were wanted and b fails, c is
        // dropped, the result for a is shown, and the error for b follows when that dialog is
        // answered.
        wanted.Clear();
        if (received.Count > 0) ShowResult(tell);
        else tell();
    }

    void Fail(string title, string description, string error)
    {
        Log.Error($"[ShopManager] {error}");
        ShowPurchaseErrorDialog(title, description, error);
    }

    void ShowPurchaseErrorDialog(string title, string description, string error)
    {
        ReceiveErrorEvent?.Invoke(error);
        DialogUtil.ShowOkDialog(Localize.I.Get(title), Localize.I.Get(description));
    }

    void Receive(IapTransactionBase transaction)
    {
        // Null when the product isn't listed. It is added all the same, because Stop and
        // ShowResult go by the number of entries, and the success handler runs once for each.
        var product = GetProducts().Find(product => product.productId == transaction.productId);
        received.Add(product);
        // With a and b wanted, the arrival of a leaves one in the queue, so b is bought; the
        // arrival of b finds it empty and shows both.
        if (wanted.Count > 0) PurchaseNext();
        else ShowResult();
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.PurchaseStar);
        if (product?.individualType == StartDash) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PurchaseStartDashStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.LatestPurchaseStarDate, TimeManager.Now);
    }

    // A product from an unfinished purchase may no longer be listed, but the player has more gems.
    void ShowResult(Action? then = null)
    {
        // Copied because the dialog's callback runs after the list has been cleared, when a new
        // round may already be filling it.
        IapProduct?[] products = [.. received];
        received.Clear();
        // The gems are the growth since Begin, whatever the products list: with 120 stars before
        // and 620 now, the dialog shows 500.
        GiftableReward gems = new($"{GiftableType.PointResource}::{PointResourceType.Star}", Master.PointResource.GetByType(PointResourceType.Star)!.id,
            Stars - starsBefore);
        var contents = products.SelectMany(product => product?.contents ?? [])
            .Select(content => new GiftableReward(content.giftableType, content.giftableId, content.amount));
        PurchaseResultDialogShowEvent?.Invoke();
        PurchaseStarResultDialog.Ask(new([gems, .. contents], Stars), _ =>
        {
            foreach (var product in products) PurchaseSuccessEvent?.Invoke(product);
            then?.Invoke();
        });
    }

    void TellDelay()
    {
        PurchaseDelayEvent?.Invoke();
        DialogUtil.ShowOkDialog(Localize.I.Get("PurchaseProductDelayTitle"), Localize.I.Get("PurchaseProductDelayBody"), DialogManager.CloseAll);
    }

    void OfferRecovery(Func<bool> exists, Action restore)
    {
        // The store's signal alone isn't enough: without a transaction to restore, the player sees
        // nothing.
        if (!exists()) return;
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("ShopUnConsumedItemFoundHeader"),
            description = Localize.I.Get("ShopUnConsumedItemFoundBody"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Confirm")),
            cancelButton = null,
        }, _ =>
        {
            // Asked again, because the transaction may have been completed while the dialog was
            // open.
            if (!exists())
            {
                DialogUtil.ShowOkDialog(Localize.I.Get("ShopUnConsumedItemFoundHeader"), Localize.I.Get("ShopUnConsumedItemConsumeFinishedBody"));
                return;
            }
            // The empty queue makes Receive go straight to the result, and the stars are counted
            // from this moment.
            Begin([]);
            // Started before the restore, because the coroutine installs the handlers that end its
            // own wait.
            Run(AfterProcessUnfinishedTransactions());
            restore();
        });
    }

    /// <summary>
    /// Waits until the restore has succeeded, failed or been delayed, and reloads the shop unless
    /// it failed. Its assignments replace the handlers set earlier, and it doesn't put them back.
    /// </summary>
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
