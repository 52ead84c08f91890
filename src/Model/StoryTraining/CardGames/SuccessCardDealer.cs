using System.Text.Json.Serialization;

namespace Quorvin.SuccessCardGame;

/// How the deck was mixed.
public static class SuccessCardDealer
{
    public enum ShuffleType { Riffle, Hindu, Dealer, Keep }

    /// One dealing.
    public sealed class DealerHistoryItem
    {
        [JsonPropertyName("args")] public string[] names = [];

        [JsonIgnore] public IEnumerable<ShuffleType> shuffleTypes =>
            names.Select(name => System.Enum.TryParse(name, out ShuffleType known) ? known : ShuffleType.Keep);
    }
}
