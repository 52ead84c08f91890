using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The offers that need not be made again.
public class IndividualTimingSaleHeld
{
    [JsonPropertyName("individualSaleIds")] public List<int> IndividualIds = []; // made already
    [JsonPropertyName("expiredSaleIds")] public List<int> OutOfPeriodIds = [];
}
