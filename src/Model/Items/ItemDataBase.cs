namespace Quorvin.Model;

/// A table row that contains a reward.
public abstract class ItemDataBase : Master.MasterRecord
{
    public abstract int GiftableId { get; }
    public abstract string GiftableType { get; }
    public abstract int Amount { get; }
}
