namespace Quorvin.Iap;

/// Something taken at the store.
public abstract class IapTransactionBase
{
    public virtual string productId { get; set; } = "";

    /// What the server checks, and the store's signature of it.
    public virtual string receipt { get; set; } = "";
    public virtual string signature { get; set; } = "";
    public virtual string currency { get; set; } = "";
    public virtual string price { get; set; } = "";
    public virtual int quantity { get; set; }
}
