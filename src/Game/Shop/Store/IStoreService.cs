namespace Quorvin.Iap;

/// A store. Whatever happens there it tells its listener, on the thread of the game.
public interface IStoreService
{
    /// Also brings back what was taken and never confirmed.
    void Initialize(IReadOnlyList<string> productIds, IStoreListener listener);

    void InitiatePurchase(string productId);

    /// The game has given what was taken, and the store may forget it.
    void ConfirmPendingPurchase(StoreProduct product);
}
