using Quorvin.Model;

namespace Quorvin.Network;

/// How often the items of the training stories can still be had this week.
public class SuccessExchangeableItemTask() : ApiTask<SuccessPointExchangeItemModel>(Get, "/success/exchangeable_items")
{
    public override bool Available => !Player.SuccessPointExchangeItem.IsValid() || Player.SuccessPointExchangeItem.IsExpired;

    protected override void UpdateModel() => Player.SuccessPointExchangeItem.Set(Answer);
}
