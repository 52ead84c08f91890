using System.Text.Json.Serialization;

namespace Quorvin.Iap;

/// A purchase that the store has completed, but the game hasn't.
public sealed class AcknowledgedButUnconsumedAndroid
{
    [JsonPropertyName("googleplayProcessOrders")] public Transaction[] Transactions = [];

    public sealed class Transaction
    {
        /// A JSON object with "json" and "signature".
        [JsonPropertyName("receipt")] public string PayloadJson = "";
    }
}
