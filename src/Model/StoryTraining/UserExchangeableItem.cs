using Quorvin.Model;

namespace Quorvin.Success;

/// An item that the points of a run can be exchanged for, and how many the player takes.
public sealed class UserExchangeableItem(SuccessPointExchangeItem item)
{
    public int count;

    /// How many can still be had this week.
    public SuccessPointExchangeItem Player => item;
    public Model.Master.SuccessPointExchangeItem? Master => item.MasterData;

    public ExchangeResource ToExchangeResource() => ToExchangeResource(count);
    public ExchangeResource ToExchangeResource(int number) => (Master?.ToExchangeResource ?? default) * number;

    public UserExchangedItemsForJson ToJson() => new(item.successPointExchangeItemId, count);

    /// As the server wants to hear it at the end of a run.
    public sealed record UserExchangedItemsForJson(int successPointExchangeItemId, int count);
}
