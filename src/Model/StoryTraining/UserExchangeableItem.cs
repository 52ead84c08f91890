using Quorvin.Model;

namespace Quorvin.Success;

/// An item that can be bought with the points of a run, and the selected amount.
public sealed class UserExchangeableItem(SuccessPointExchangeItem item)
{
    public int count;

    /// How many are still available this week.
    public SuccessPointExchangeItem Player => item;
    public Model.Master.SuccessPointExchangeItem? Master => item.MasterData;

    public ExchangeResource ToExchangeResource() => ToExchangeResource(count);
    public ExchangeResource ToExchangeResource(int number) => (Master?.ToExchangeResource ?? default) * number;

    public UserExchangedItemsForJson ToJson() => new(item.successPointExchangeItemId, count);

    /// The format for the request at the end of a run.
    public sealed record UserExchangedItemsForJson(int successPointExchangeItemId, int count);
}
