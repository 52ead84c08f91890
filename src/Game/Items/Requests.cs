namespace Quorvin.Network;

/// Loads where items can be obtained at the moment.
public class ItemObtainingRouteTask() : ApiTask<ItemObtainingRouteBaseInfo>(Get, "/items/obtaining_routes")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.ItemObtainingRoute.Set(new ItemObtainingRouteBuilder(Answer).Build());
    }
}

/// Loads the player's items.
public class ItemsTask() : ApiTask<PlayerItem>(Get, "/items")
{
    protected override void UpdateModel() => Player.Item.Set(Answer);
}
