using System.Globalization;
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// How many of an item are still available this week.
public partial class SuccessPointExchangeItem
{
    public int successPointExchangeItemId;
    public int exchangeableCount;
    public string? latestExchangeDate;

    public Master.SuccessPointExchangeItem? MasterData => Manager.Master.SuccessPointExchangeItem.Get(successPointExchangeItemId);

    [JsonIgnore] public DateTime? LatestExchangeDate => DateTime.TryParse(latestExchangeDate, CultureInfo.InvariantCulture, out var date) ? date : null;

    /// A new week has begun since then.
    [JsonIgnore] public bool IsExpired =>
        LatestExchangeDate < TimeUtil.StartOfWeek(TimeManager.ToGameDate(TimeManager.Now), (DayOfWeek)SharedConstants.I.success.resetPoint);
}
