using System.Text.Json.Serialization;

namespace Quorvin.Iap;

/// What the player has bought with money.
public class IapPaymentOrder
{
    [JsonPropertyName("googleplayPaymentOrders")] public List<PaymentOrder>? paymentOrders;
}
