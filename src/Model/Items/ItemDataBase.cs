namespace Quorvin.Model;

/// A row that gives something.
public abstract class ItemDataBase : Master.MasterRecord
{
    public abstract int GiftableId { get; }
    public abstract string GiftableType { get; }
    public abstract int Amount { get; }
}
