namespace Quorvin.Scene;

/// Until when something is there; nothing when that is more than a year away.
public sealed class EndAtTimeParts : Component
{
    [Layout] readonly Text? timeLimitText, saleTimeLimitText;

    /// <param name="sale">Counts the time that is left instead of naming the day.</param>
    public void SetTimeLimit(DateTime endAt, bool sale)
    {
        var now = TimeManager.Now;
        Object.Active = endAt <= now.AddYears(1);
        if (!Object.Active || (sale ? saleTimeLimitText : timeLimitText) is not { } text) return;
        timeLimitText?.Object.Active = !sale;
        saleTimeLimitText?.Object.Active = sale;
        text.Value = sale ? Left(endAt - now) : endAt.ToString(Localize.I.Get("ShopItemIconTimeLimitFormat"));
    }

    static string Left(TimeSpan left) => left.Days > 2 ? Localize.I.Format("ShopPurchaseRemainTimeDaysSale", left.Days)
        : left.TotalHours < 1 ? Localize.I.Format("ShopPurchaseRemainTimeMinutesSale", left.Minutes)
        : Localize.I.Format("ShopPurchaseRemainTimeHoursSale", (int)left.TotalHours);
}
