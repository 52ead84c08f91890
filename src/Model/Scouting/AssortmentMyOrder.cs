using System.Globalization;

namespace Quorvin.Model.AssortmentOrderGacha;

public class AssortmentMyOrder
{
    public int assortmentOrderId;
    public string title = "";
    public string description = "";
    public string startAt = "";
    public string endAt = "";
    public int executeCount; // counted against the next
    public int executableCount;
    public int executedCount;
    public int orderChangeCount;
    public int orderChangeableCount; // what is left

    public string EndAtFormatText => Date(endAt).ToString(Localize.I.Get("ShopItemIconTimeLimitFormat"), CultureInfo.InvariantCulture);

    public bool InSchedule => Date(startAt) < TimeManager.Now && TimeManager.Now < Date(endAt);

    static DateTime Date(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;
}
