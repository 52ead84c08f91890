namespace Quorvin.Iap;

/// A store. It reports all events to its listener on the game's thread.
public interface IStoreService
{
    /// Also reports earlier purchases that were never confirmed.
    void Initialize(IReadOnlyList<string> productIds, IStoreListener listener);

    void InitiatePurchase(string productId);

    /// The game has delivered the goods, and the store can forget the purchase.
    void ConfirmPendingPurchase(StoreProduct product);
}
