namespace Quorvin.Model;

/// The item is sold in the exchange.
public class ShopRoute
{
    public int categoryId;
    public string categoryTitle = "";
    public string categorySpriteName = "";
    public int endAt; // Unix seconds
    public int productId;

    public bool IsExpired() => TimeManager.ClientTimeStamp >= endAt;

    public void ChangeOutPeriod() => endAt = 0;
}
