namespace Quorvin.Model;

/// The item is part of a keepsake.
public class StarShopRoute
{
    public string productId = "";
    public string iconImagePath = "";
    public int iconType;
    public int endAt; // Unix seconds
    public int categoryId;
    public bool displaySaleIcon;

    public bool IsExpired() => TimeManager.ClientTimeStamp >= endAt;

    public void ChangeOutPeriod() => endAt = 0;
}
