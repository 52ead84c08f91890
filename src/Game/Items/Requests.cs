namespace Quorvin.Network;

/// Where things can be had now.
public class ItemObtainingRouteTask() : ApiTask<ItemObtainingRouteBaseInfo>(Get, "/items/obtaining_routes")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.ItemObtainingRoute.Set(new ItemObtainingRouteBuilder(Answer).Build());
    }
}

/// The player's inventory.
public class ItemsTask() : ApiTask<PlayerItem>(Get, "/items")
{
    protected override void UpdateModel() => Player.Item.Set(Answer);
}
