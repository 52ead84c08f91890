namespace Quorvin.Iap.Android;

/// A purchase at the store, with its receipt.
public sealed class IapTransactionAndroid : IapTransactionBase
{
    readonly StoreReceipt.Payload payload;

    public IapTransactionAndroid(StoreProduct purchased, IapProduct? product) : this(GetPayloadJson(purchased.Receipt), product) =>
        PurchasedProduct = purchased;

    /// <param name="payloadJson">The purchase is finished for the store, but the server has its receipt.</param>
    public IapTransactionAndroid(string payloadJson, IapProduct? product)
    {
        payload = GameJson.Read<StoreReceipt.Payload>(payloadJson)!;
        Receipt = GameJson.Read<StoreReceipt>(payload.json)!;
        if (product != null) (currency, price, quantity) = (product.currency, product.NumberPrice, 1);
    }

    public StoreProduct? PurchasedProduct { get; }
    public StoreReceipt Receipt { get; }

    public override string productId => Receipt.productId;
    public override string receipt => payload.json;
    public override string signature => payload.signature;

    public static string GetPayloadJson(string receiptJson) => GameJson.Read<Dictionary<string, string>>(receiptJson)!["Payload"];
}
