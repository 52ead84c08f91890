namespace Quorvin.Iap;

/// What a store knows of a product; once it has been taken, also its receipt.
public sealed record StoreProduct(string Id, string IsoCurrencyCode, decimal LocalizedPrice)
{
    public string TransactionId { get; init; } = "";

    /// An object whose "Payload" is the text of a <see cref="StoreReceipt.Payload"/>.
    public string Receipt { get; init; } = "";
}
