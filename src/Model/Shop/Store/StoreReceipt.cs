namespace Quorvin.Iap;

/// The store's receipt for a purchase.
public sealed class StoreReceipt
{
    public const string Pending = "4";

    public string orderId = "";
    public string packageName = "";
    public string productId = "";
    public string purchaseTime = ""; // Unix seconds
    public string purchaseState = "";

    /// The text of the receipt with its signature, in the format for transfers.
    public sealed class Payload
    {
        public string json = "";
        public string signature = "";
    }
}
