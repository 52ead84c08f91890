using Quorvin.Iap;

namespace Quorvin.LocalServer;

/// What the school has had of the exchange and of the keepsake corner.
public sealed class ShopState
{
    public Dictionary<int, DayCount> bought = []; // of the exchange, each product in its latest period
    public List<KeepsakeOrder> keepsakes = [];
    public List<string> registered = []; // receipts whose keepsake is still to be given

    /// When the personal offers began, in Unix seconds.
    public Dictionary<int, long> offers = [];

    public sealed class KeepsakeOrder : PaymentOrder
    {
        public string orderId = "";
    }
}
