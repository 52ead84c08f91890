using System.Text.Json.Serialization;

namespace Quorvin.Iap;

/// What the store has handed out, but the game hasn't.
public sealed class AcknowledgedButUnconsumedAndroid
{
    [JsonPropertyName("googleplayProcessOrders")] public Transaction[] Transactions = [];

    public sealed class Transaction
    {
        /// An object with "json" and "signature".
        [JsonPropertyName("receipt")] public string PayloadJson = "";
    }
}
