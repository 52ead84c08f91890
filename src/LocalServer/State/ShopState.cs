namespace Quorvin.LocalServer;

/// What the school has had of the exchange, each product in its latest period.
public sealed class ShopState
{
    public Dictionary<int, DayCount> bought = [];
}
