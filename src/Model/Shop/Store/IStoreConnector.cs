namespace Quorvin.Iap;

/// The interface between the shop and a store. Answers are events.
public interface IStoreConnector
{
    IapProductList? Products { get; set; }

    void InitStore(string publicKey);

    /// Loads them from the game's server; <see cref="RequestProducts"/> then requests the prices from the store.
    void FetchProducts();
    void RequestProducts(List<string> productIds);
    void PurchaseProduct(string productId);

    /// There are purchases that the game hasn't delivered yet.
    bool HasUnConsumedTransactions();
    void RestoreUnConsumedTransactions();

    /// There are purchases that the server knows, but hasn't delivered yet.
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
