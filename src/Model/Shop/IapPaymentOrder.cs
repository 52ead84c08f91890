using System.Text.Json.Serialization;

namespace Quorvin.Iap;

/// The player's purchases for money.
public class IapPaymentOrder
{
    [JsonPropertyName("googleplayPaymentOrders")] public List<PaymentOrder>? paymentOrders;
}
