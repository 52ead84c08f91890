using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class PlayerSuccessOrder
{
    [JsonPropertyName("orders")] public List<SuccessOrder> Orders = [];
}
