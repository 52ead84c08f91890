using Quorvin.Iap;

namespace Quorvin.LocalServer;

/// The school's purchases in the exchange and in the keepsake corner.
public sealed class ShopState
{
    public Dictionary<int, DayCount> bought = []; // in the exchange, for each product in its latest period
    public List<KeepsakeOrder> keepsakes = [];
    public List<string> registered = []; // receipts whose keepsakes haven't been delivered yet

    /// The start times of the personal offers, in Unix seconds.
    public Dictionary<int, long> offers = [];

    public sealed class KeepsakeOrder : PaymentOrder
    {
        public string orderId = "";
    }
}
