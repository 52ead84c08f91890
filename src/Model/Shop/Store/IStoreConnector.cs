namespace Quorvin.Iap;

/// What the shop asks of a store. Answers come as events.
public interface IStoreConnector
{
    IapProductList? Products { get; set; }

    void InitStore(string publicKey);

    /// From the game's server; <see cref="RequestProducts"/> then asks the store for their prices.
    void FetchProducts();
    void RequestProducts(List<string> productIds);
    void PurchaseProduct(string productId);

    /// Taken at the store, but the game has not given it yet.
    bool HasUnConsumedTransactions();
    void RestoreUnConsumedTransactions();

    /// The server knows of it, but has not given it yet.
    bool HasUngivenTransactions();
    void RestoreUngivenTransactions();

    event Action? InitStoreSucceededEvent;
    event Action<IapProductList>? ProductListRequestSucceededEvent;
    event Action<string>? ProductListRequestFailedEvent;
    event Action<IapTransactionBase>? PurchaseProductSucceededEvent;
    event Action<string>? PurchaseProductFailedEvent;
    event Action<string>? PurchaseProductCancelledEvent;
    event Action? PurchaseProductDelayEvent;
    event Action<IapProductList>? FetchProductsSucceededEvent;
    event Action<string>? FetchProductsFailedEvent;
    event Action? ProcessUnconsumedTransactions;
    event Action? ProcessUngivenTransactions;
}
