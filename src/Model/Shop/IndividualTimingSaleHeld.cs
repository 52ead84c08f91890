using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The personal offers that the player already had.
public class IndividualTimingSaleHeld
{
    [JsonPropertyName("individualSaleIds")] public List<int> IndividualIds = []; // already offered
    [JsonPropertyName("expiredSaleIds")] public List<int> OutOfPeriodIds = [];
}
