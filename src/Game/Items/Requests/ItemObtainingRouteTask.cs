/*
 * Fetches the obtaining routes and rebuilds the player's route model; without an answer the
 * present model stays.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Where things can be had now.
public class ItemObtainingRouteTask() : ApiTask<ItemObtainingRouteBaseInfo>(Get, "/items/obtaining_routes")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.ItemObtainingRoute.Set(new ItemObtainingRouteBuilder(Answer).Build());
    }
}
