/*
 * Carries a purchase from the store to the server and back. RequestProducts starts the store,
 * which then reports through the IStoreListener methods. A purchase started here goes straight to
 * VerifyReceipt; an older one is only announced, and the subscriber decides when to restore it.
 * Once the server accepts the receipt, Finish confirms the purchase at the store. Transactions
 * that the server itself lists as unconsumed are kept apart in acknowledgedButUnconsumed, but pass
 * through the same VerifyReceipt.
 */
using System.Globalization;

namespace Quorvin.Iap.Android;

/// Connects the store with the game's server. The store forgets a purchase only after the server has
/// delivered the goods: an interrupted purchase is completed the next time.
public sealed class IapManagerAndroid(IStoreService store) : IStoreConnector, IStoreListener
{
    /// <summary>
    /// Lets ProcessPurchase tell a purchase to verify at once from one to offer for recovery.
    /// PurchaseProduct adds an id; a failure, a deferral or Finish removes it.
    /// </summary>
    readonly HashSet<string> purchasedProductIds = [];      // started in this run of the game
    readonly List<StoreProduct> unconsumedProducts = [];
    /// <summary>
    /// Null until the request in OnInitialized has been answered, which counts as having no ungiven
    /// transactions.
    /// </summary>
    AcknowledgedButUnconsumedAndroid? acknowledgedButUnconsumed;

    public event Action? InitStoreSucceededEvent;
    public event Action<IapProductList>? ProductListRequestSucceededEvent, FetchProductsSucceededEvent;
    public event Action<string>? ProductListRequestFailedEvent, FetchProductsFailedEvent, PurchaseProductFailedEvent, PurchaseProductCancelledEvent;
    public event Action<IapTransactionBase>? PurchaseProductSucceededEvent;
    public event Action? PurchaseProductDelayEvent, ProcessUnconsumedTransactions, ProcessUngivenTransactions;

    public IapProductList? Products { get; set; } = new();

    public void InitStore(string publicKey) => InitStoreSucceededEvent?.Invoke();

    public void FetchProducts()
    {
        var products = new FetchAndroidProductsTask();
        NetworkManager.I.Connect(new(products)
        {
            EnableLoadingScreen = false,
            OnSuccess = () => FetchProductsSucceededEvent?.Invoke(Products = products.Answer ?? new()),
            OnError = error => FetchProductsFailedEvent?.Invoke(error.errorMessage),
        });
    }

    public void RequestProducts(List<string> productIds)
    {
        unconsumedProducts.Clear();     // the store reports its purchases again
        store.Initialize(productIds, this);
    }

    public void OnInitialized(IReadOnlyList<StoreProduct> products)
    {
        // Has to happen before a purchase is processed, because IapTransactionAndroid takes
        // currency and price from the listing. The invariant culture writes 1.5 as "1.5", where
        // German settings would give "1,5".
        foreach (var product in products)
            foreach (var listed in ProductsOf(product.Id))
                (listed.currency, listed.price) = (product.IsoCurrencyCode, product.LocalizedPrice.ToString(CultureInfo.InvariantCulture));
        var acknowledged = new FetchAcknowledgedButUnconsumedTransactionsAndroidTask();
        NetworkManager.I.Connect(new(acknowledged)
        {
            OnSuccess = () =>
            {
                acknowledgedButUnconsumed = acknowledged.Answer;
                if (HasUngivenTransactions()) ProcessUngivenTransactions?.Invoke();
                ProductListRequestSucceededEvent?.Invoke(Products!);
            },
            OnError = error => Fail(error, error.errorMessage),
        });
    }

    public void OnInitializeFailed(string reason, string? message) => ProductListRequestFailedEvent?.Invoke(message == null ? reason : $"{reason}: {message}");

    List<IapProduct> ProductsOf(string id) => Products?.GetIapProducts()?.FindAll(product => product.productId == id) ?? [];

    public void PurchaseProduct(string productId)
    {
        purchasedProductIds.Add(productId);
        store.InitiatePurchase(productId);
    }

    public void ProcessPurchase(StoreProduct product)
    {
        // No dialog is open to receive it. The store reports it again later.
        if (!DialogManager.ActiveDialogsContains(typeof(PurchaseStarDialog))) return;
        var transaction = new IapTransactionAndroid(product, ProductsOf(product.Id).FirstOrDefault());
        // A pending purchase is neither remembered as unconsumed nor sent to the server.
        if (transaction.Receipt.purchaseState == StoreReceipt.Pending)
        {
            PurchaseProductDelayEvent?.Invoke();
            return;
        }
        // Comes before the branch: ShopManager offers recovery only if HasUnConsumedTransactions
        // is true, and after a failed verification the entry is still there to restore.
        AddUnconsumed(product);
        if (purchasedProductIds.Contains(product.Id)) VerifyReceipt(transaction);
        else ProcessUnconsumedTransactions?.Invoke();
    }

    public void OnPurchaseDeferred(StoreProduct product)
    {
        // With its id gone, the purchase is offered for recovery when the store reports it as
        // completed, not verified at once.
        purchasedProductIds.Remove(product.Id);
        PurchaseProductDelayEvent?.Invoke();
    }

    public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        purchasedProductIds.Remove(product.Id);
        if (reason == PurchaseFailureReason.UserCancelled)
        {
            PurchaseProductCancelledEvent?.Invoke($"{reason}");
            return;
        }
        if (reason == PurchaseFailureReason.DuplicateTransaction)
        {
            // The store still holds an earlier purchase of this product. That one is put on the
            // list so that the recovery has something to restore.
            AddUnconsumed(product);
            ProcessUnconsumedTransactions?.Invoke();
        }
        PurchaseProductFailedEvent?.Invoke($"{reason}");
    }

    void AddUnconsumed(StoreProduct product)
    {
        // One entry for each product id, even if the store reports the same purchase repeatedly.
        if (!unconsumedProducts.Exists(other => other.Id == product.Id)) unconsumedProducts.Add(product);
    }

    void VerifyReceipt(IapTransactionAndroid transaction) => NetworkManager.I.Connect(new(new VerifyReceiptAndroidTask(transaction))
    {
        OnSuccess = () =>
        {
            // Finish must precede the event, because ShopManager may answer it by buying the next
            // product. If that has the same id, a later Finish would remove the new purchase's
            // mark, and the store would still see the old one as unconfirmed.
            Finish(transaction);
            PurchaseProductSucceededEvent?.Invoke(transaction);
            SendPurchaseLog(transaction);
        },
        OnError = error =>
        {
            purchasedProductIds.Remove(transaction.productId);
            // For other reasons the purchase stays unconfirmed and on the unconsumed list, so it
            // can be tried again.
            if (error.Code != Reason.UsedReceipt)
            {
                Fail(error, $"{error.Code}");
                return;
            }
            // The server will never deliver it, usually because it did already and only the answer was lost. Then the game's data is outdated.
            Finish(transaction);
            // The failure is raised only after the reload, so its dialog appears over current
            // data. The name "UsedReceipt" then selects ShopManager's text for a finished
            // purchase.
            NetworkManager.I.Connect(new(new UserTask(), new CharactersTask(), new ItemsTask())
            {
                OnSuccess = () => PurchaseProductFailedEvent?.Invoke($"{error.Code}"),
            });
        },
    });

    void Fail(ErrorResponse error, string reason)
    {
        if (!error.Shown) PurchaseProductFailedEvent?.Invoke(reason);
    }

    void Finish(IapTransactionAndroid transaction)
    {
        purchasedProductIds.Remove(transaction.productId);
        // A transaction built from the server's payload has no store product, so there is nothing
        // to confirm.
        if (transaction.PurchasedProduct is not { } product) return;
        store.ConfirmPendingPurchase(product);
        unconsumedProducts.RemoveAll(other => other.Id == product.Id);
    }

    static void SendPurchaseLog(IapTransactionAndroid transaction) => AttributionTracker.SendEvent(AttributionTracker.PaymentEvent.Payment,
        transaction.productId, transaction.quantity, transaction.currency, 0);

    public bool HasUnConsumedTransactions() => unconsumedProducts.Count > 0;

    public void RestoreUnConsumedTransactions()
    {
        // Restores only the first purchase; an empty list doesn't match the pattern, and nothing
        // happens.
        if (unconsumedProducts is [var product, ..]) VerifyReceipt(new(product, ProductsOf(product.Id).FirstOrDefault()));
    }

    public bool HasUngivenTransactions() => acknowledgedButUnconsumed?.Transactions is { Length: > 0 };

    public void RestoreUngivenTransactions()
    {
        if (acknowledgedButUnconsumed?.Transactions is not [var first, ..]) return;
        // Built twice: the product id is known only after the payload has been read, and the
        // second one uses it to find the listing with currency, price and quantity.
        var transaction = new IapTransactionAndroid(first.PayloadJson, null);
        VerifyReceipt(new(first.PayloadJson, ProductsOf(transaction.productId).FirstOrDefault()));
    }
}
