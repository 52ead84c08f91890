/*
 * Wraps an IapManagerAndroid and passes calls and subscriptions on to it, except for the outcome
 * of a purchase. Success, failure and cancellation have events of their own here, raised by
 * OnPlatformPurchaseSucceeded and OnPlatformPurchaseFailed. The constructor connects the inner
 * connector's outcomes to these two methods, so a subscriber hears the same events whether the
 * outcome came from the inner connector or from a direct call.
 */
using Quorvin.Iap.Android;

namespace Quorvin.Iap.Standalone;

/// For an edition with a platform of its own, whose outcome enters by two operations. Until it has one, it takes what the
/// other connector brings.
public sealed class IapManagerStandalone : IStoreConnector
{
    readonly IapManagerAndroid platform;

    public IapManagerStandalone(IStoreService store)
    {
        platform = new(store);
        // These handlers stay attached as long as the inner connector lives, which this object
        // creates and keeps to itself. The number passed with an error stands in for the event it
        // came from: 1 leads to the failed event, 0 to the cancelled one.
        platform.PurchaseProductSucceededEvent += OnPlatformPurchaseSucceeded;
        platform.PurchaseProductFailedEvent += error => OnPlatformPurchaseFailed(error, 1);
        platform.PurchaseProductCancelledEvent += error => OnPlatformPurchaseFailed(error, 0);
    }

    public event Action<IapTransactionBase>? PurchaseProductSucceededEvent;
    public event Action<string>? PurchaseProductFailedEvent, PurchaseProductCancelledEvent;

    /// <summary>
    /// The accessors attach a handler directly to the inner connector. Nothing is stored here, so
    /// removing the same handler works as usual, and the event is raised by the inner connector
    /// alone.
    /// </summary>
    public event Action? InitStoreSucceededEvent { add => platform.InitStoreSucceededEvent += value; remove => platform.InitStoreSucceededEvent -= value; }
    public event Action<IapProductList>? ProductListRequestSucceededEvent
    {
        add => platform.ProductListRequestSucceededEvent += value;
        remove => platform.ProductListRequestSucceededEvent -= value;
    }
    public event Action<IapProductList>? FetchProductsSucceededEvent
    {
        add => platform.FetchProductsSucceededEvent += value;
        remove => platform.FetchProductsSucceededEvent -= value;
    }
    public event Action<string>? ProductListRequestFailedEvent
    {
        add => platform.ProductListRequestFailedEvent += value;
        remove => platform.ProductListRequestFailedEvent -= value;
    }
    public event Action<string>? FetchProductsFailedEvent
    {
        add => platform.FetchProductsFailedEvent += value;
        remove => platform.FetchProductsFailedEvent -= value;
    }
    public event Action? PurchaseProductDelayEvent
    {
        add => platform.PurchaseProductDelayEvent += value;
        remove => platform.PurchaseProductDelayEvent -= value;
    }
    public event Action? FetchProductsStartedEvent
    {
        add => platform.FetchProductsStartedEvent += value;
        remove => platform.FetchProductsStartedEvent -= value;
    }
    public event Action? ProcessUnconsumedTransactions
    {
        add => platform.ProcessUnconsumedTransactions += value;
        remove => platform.ProcessUnconsumedTransactions -= value;
    }
    public event Action? ProcessUngaveTransactions
    {
        add => platform.ProcessUngaveTransactions += value;
        remove => platform.ProcessUngaveTransactions -= value;
    }
    /// <summary>
    /// A handler added to one of these three is dropped and won't be called. They can be reached
    /// only through IStoreConnector.
    /// </summary>
    event Action<string>? IStoreConnector.InitStoreFailedEvent { add { } remove { } }
    event Action? IStoreConnector.ProductListRequestStartedEvent { add { } remove { } }
    event Action? IStoreConnector.PurchaseProductStartedEvent { add { } remove { } }

    /// <summary>
    /// Shared with the inner connector, not a second list, so the prices it fills in when the store
    /// opens are visible here too.
    /// </summary>
    public IapProductList? Products { get => platform.Products; set => platform.Products = value; }

    public bool IsStoreAvailable() => platform.IsStoreAvailable();
    public void InitStore(string publicKey) => platform.InitStore(publicKey);
    public void FetchProducts() => platform.FetchProducts();
    public void RequestProducts(List<string> productIds) => platform.RequestProducts(productIds);
    public void PurchaseProduct(string productId) => platform.PurchaseProduct(productId);
    public bool HasUnConsumedTransactions() => platform.HasUnConsumedTransactions();
    public void RestoreUnConsumedTransactions() => platform.RestoreUnConsumedTransactions();
    public bool HasUngaveTransactions() => platform.HasUngaveTransactions();
    public void RestoreUngaveTransactions() => platform.RestoreUngaveTransactions();
    public void OnEnable() => platform.OnEnable();
    public void OnDisable() => platform.OnDisable();

    /// The keepsake has been given.
    public void OnPlatformPurchaseSucceeded(IapTransactionBase transaction) => PurchaseProductSucceededEvent?.Invoke(transaction);

    /// <param name="response">0 when the player didn't want to.</param>
    public void OnPlatformPurchaseFailed(string error, int response)
    {
        // Only 0 counts as a cancellation: the error "UserCancelled" with 0 raises the cancelled
        // event, and with 1 or another number the failed event.
        if (response == 0) PurchaseProductCancelledEvent?.Invoke(error);
        else PurchaseProductFailedEvent?.Invoke(error);
    }
}
