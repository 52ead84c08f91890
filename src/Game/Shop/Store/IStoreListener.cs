namespace Quorvin.Iap;

public interface IStoreListener
{
    void OnInitialized(IReadOnlyList<StoreProduct> products);
    void OnInitializeFailed(string reason, string? message);

    /// A purchase was made. The store keeps it until it is confirmed.
    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);

    /// The purchase will be completed later.
    void OnPurchaseDeferred(StoreProduct product);
}
