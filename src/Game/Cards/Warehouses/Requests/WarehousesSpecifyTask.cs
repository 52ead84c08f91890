/*
 * Requests chosen cards of the reserve, but only while the base task is available and at least one
 * id isn't held locally.
 */
namespace Quorvin.Network;

/// Some cards of the reserve.
public class WarehousesSpecifyTask(IEnumerable<ulong> characterIds) : WarehousesTask
{
    readonly List<ulong> parameters = [.. characterIds];

    public override bool Available => base.Available && parameters.Exists(id => Player.Warehouses.GetCharacterById(id) == null);

    protected override void PrepareRequest() => AddRequestBody("characterIds", parameters);
}
