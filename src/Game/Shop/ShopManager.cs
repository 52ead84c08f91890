using Quorvin.Iap;

namespace Quorvin.Manager;

/// The front of the store. Each slot holds one handler: whoever sets it takes the place of the one before.
public sealed class ShopManager : PersistentSingleton<ShopManager>
{
    public Action? InitSuccessedEvent { get; set; }
    public Action<IapProductList>? ProductsReceivedEvent { get; set; }
    public Action<string>? ReceiveErrorEvent { get; set; }
    public Action? PurchaseResultDialogShowEvent { get; set; }
    public Action<IapProduct>? PurchaseSuccessEvent { get; set; }
    public Action? PurchaseDelayEvent { get; set; }
    public Action<IapProductList>? FetchSuccessedEvent { get; set; }
    public Action<string>? FetchFailedEvent { get; set; }
}
