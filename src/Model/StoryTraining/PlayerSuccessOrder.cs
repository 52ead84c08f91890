using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class PlayerSuccessOrder
{
    [JsonPropertyName("orders")] public List<SuccessOrder> Orders = [];

    /// The card has left the roster, so its places become empty.
    public void Vacate(ulong characterId)
    {
        foreach (var member in Orders.SelectMany(order => order.Characters))
            if (member.id == characterId) member.id = 0;
    }
}
