/*
 * Carries one offer from JSON. These are fields, so System.Text.Json fills them only if fields are
 * included.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A personal offer for this player.
public class IndividualTimingSale
{
    [JsonPropertyName("isOnSale")] public bool IsOnSale;
    [JsonPropertyName("id")] public int Id;
    [JsonPropertyName("imagePath")] public string ImagePath = "";
    [JsonPropertyName("price")] public int Price;
}
