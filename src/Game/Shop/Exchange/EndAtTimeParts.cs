namespace Quorvin.Scene;

/// The end date of an offer; hidden when it is more than a year away.
public sealed class EndAtTimeParts : Component
{
    [Layout] readonly Text? timeLimitText, saleTimeLimitText;

    /// Another mark already says that the product is cheaper.
    [Layout] readonly bool isMarked;

    /// <param name="sale">Shows the remaining time instead of the date.</param>
    public void SetTimeLimit(DateTime endAt, bool sale)
    {
        Object.Active = endAt <= TimeManager.Now.AddYears(1);
        if (!Object.Active || (sale ? saleTimeLimitText : timeLimitText) is not { } text) return;
        timeLimitText?.Object.Active = !sale;
        saleTimeLimitText?.Object.Active = sale;
        text.Value = !sale ? endAt.ToString(Localize.I.Get("ShopItemIconTimeLimitFormat"))
            : isMarked ? TimeLeft.Until(endAt) ?? "" : Localize.I.Format("ShopSaleRemainTime", TimeLeft.Until(endAt));
    }
}
