namespace Quorvin.Model;

/// The shop has it.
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
