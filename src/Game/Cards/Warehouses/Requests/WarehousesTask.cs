/*
 * Loads the reserve into Player.Warehouses, unless the local state is still up to date.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The cards in the reserve.
public class WarehousesTask() : ApiTask<PlayerCharacter>(Get, "/characters/warehouses")
{
    public override bool Available => !Player.Warehouses.IsUpToDate();

    protected override void UpdateModel() => Player.Warehouses.Set(Answer);
}
