namespace Quorvin.Iap;

public interface IStoreListener
{
    void OnInitialized(IReadOnlyList<StoreProduct> products);
    void OnInitializeFailed(string reason, string? message);

    /// Something was taken. The store keeps it until it is confirmed.
    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);

    /// It will be settled later.
    void OnPurchaseDeferred(StoreProduct product);
}
