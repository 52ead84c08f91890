/*
 * Fetches the number of cards in the reserve; a missing answer counts as zero.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class WarehousesCountTask() : ApiTask<WarehousesCount>(Get, "/characters/warehouses/count")
{
    protected override void UpdateModel() => Player.Warehouses.Count = Answer?.count ?? 0;
}
