using System.Text.Json.Serialization;

namespace Quorvin.SuccessCardGame;

/// The order in which the deck was shuffled.
public static class SuccessCardDealer
{
    /// One shuffle.
    public sealed class DealerHistoryItem
    {
        [JsonPropertyName("args")] public string[] names = [];
    }
}
