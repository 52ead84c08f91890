using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// An offer made to this player alone.
public class IndividualTimingSale
{
    [JsonPropertyName("isOnSale")] public bool IsOnSale;
    [JsonPropertyName("id")] public int Id;
    [JsonPropertyName("imagePath")] public string ImagePath = "";
    [JsonPropertyName("price")] public int Price;
}
