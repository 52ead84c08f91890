/*
 * Asks the server to return the distinct ids, then moves the locally held cards to the roster and
 * lowers the reserve's count by the number of ids, including those without a local card.
 */
namespace Quorvin.Network;

/// Brings cards back from the reserve.
public class WarehousesPutOutTask(IEnumerable<ulong> characterIds) : ApiTask(Put, "/characters/warehouses/put_out")
{
    readonly List<ulong> ids = [.. characterIds.Distinct()];

    protected override void PrepareRequest() => AddRequestBody("character_ids", ids);

    protected override void UpdateModel()
    {
        foreach (ulong id in ids)
        {
            if (Player.Warehouses.GetCharacterById(id) is not { } character) continue;
            Player.Character.Characters.Add(character);
            Player.Warehouses.Characters.Remove(character);
        }
        Player.Warehouses.Count -= ids.Count;
    }
}
