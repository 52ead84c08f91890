namespace Quorvin.Model;

/// It comes with gems that are sold for money.
public class StarShopRoute
{
    public string productId = "";
    public string iconImagePath = "";
    public int iconType;
    public int frameImageId;
    public int endAt; // Unix seconds
    public int categoryId;
    public bool displaySaleIcon;

    public bool IsExpired() => TimeManager.ClientTimeStamp >= endAt;

    public void ChangeOutPeriod() => endAt = 0;
}
