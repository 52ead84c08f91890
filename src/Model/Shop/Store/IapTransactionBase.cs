namespace Quorvin.Iap;

/// A purchase in the store.
public abstract class IapTransactionBase
{
    public virtual string productId { get; set; } = "";

    /// The receipt for the server, with the store's signature.
    public virtual string receipt { get; set; } = "";
    public virtual string signature { get; set; } = "";
    public virtual string currency { get; set; } = "";
    public virtual string price { get; set; } = "";
    public virtual int quantity { get; set; }
}
