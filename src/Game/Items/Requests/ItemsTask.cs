/*
 * Fetches the player's items and stores the answer in Player.Item.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The player's inventory.
public class ItemsTask() : ApiTask<PlayerItem>(Get, "/items")
{
    protected override void UpdateModel() => Player.Item.Set(Answer);
}
