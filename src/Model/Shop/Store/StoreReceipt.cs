namespace Quorvin.Iap;

/// What a store says about something that was taken there.
public sealed class StoreReceipt
{
    public const string Pending = "4";

    public string orderId = "";
    public string packageName = "";
    public string productId = "";
    public string purchaseTime = ""; // Unix seconds
    public string purchaseState = "";

    /// The text of the receipt and the store's signature of it, as both travel.
    public sealed class Payload
    {
        public string json = "";
        public string signature = "";
    }
}
