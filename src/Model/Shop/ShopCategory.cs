namespace Quorvin.Model;

/// A section of the exchange.
public class ShopCategory
{
    public int id;
    public string title = "";
    public string description = "";
    public int priority;
    public string bannerImagePath = "";
    public string spriteName = "";
    public long endAt; // Unix seconds
    public bool isOnSale;

    public DateTime EndAt => TimeUtil.FromUnixTime(endAt);
    /// <summary>
    /// Also true after the end, when the difference is negative. Exactly 24 hours left is still
    /// false.
    /// </summary>
    public bool EndingSoon => EndAt - TimeManager.Now < TimeSpan.FromDays(1);
}
