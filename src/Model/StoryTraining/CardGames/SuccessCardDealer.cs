using System.Text.Json.Serialization;

namespace Quorvin.SuccessCardGame;

/// How the deck was mixed.
public static class SuccessCardDealer
{
    /// One dealing.
    public sealed class DealerHistoryItem
    {
        [JsonPropertyName("args")] public string[] names = [];
    }
}
