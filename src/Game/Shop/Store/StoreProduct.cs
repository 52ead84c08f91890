namespace Quorvin.Iap;

/// The store's data about a product and, after a purchase, its receipt.
public sealed record StoreProduct(string Id, string IsoCurrencyCode, decimal LocalizedPrice)
{
    public string TransactionId { get; init; } = "";

    /// A JSON object whose "Payload" is the text of a <see cref="StoreReceipt.Payload"/>.
    public string Receipt { get; init; } = "";
}
