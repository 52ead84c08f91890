/*
 * Describes one scouting with its period and its draws, and answers which kind it is, whether
 * draws are left and how its end is announced. The kind follows from the variations, or from
 * individualType for a start dash. EnableCountDown and EnableEndAt both build on ShowsEnd and
 * exclude each other, so at most one form of the end is shown.
 */
namespace Quorvin.Model;

/// A scouting. Times are Unix seconds.
public class Gacha
{
    public const int GemsForTen = 300;

    const string IndividualTypeStartDash = "Schedule::Individual::StartDash";

    const int EndAtThresholdCountDownByHours = 48;

    public int id;
    public string title = "";
    public string description = "";
    public int announcementId;
    public long startAt;
    public long endAt;
    public List<GachaVariation> variations = [];
    public uint pointId;
    public string individualType = "";
    public string thumbnailImagePath = ""; // empty for the default, like the next two
    public string backgroundImagePath = "";
    public string backgroundMaskImagePath = "";
    public bool noticeGuarantee;

    /// No draws are left.
    public bool IsReachedDrawLimit =>
        variations.TrueForAll(variation => variation.drawLimits is { } limits && (limits.total == 0 || limits.today == 0 && EndsToday));

    /// The tickets that the draws cost, if any.
    public List<Item> RequireTickets => IsTicket()
        ? variations.ConvertAll(variation => new Item { ItemType = ItemType.GachaTicket, ItemId = variation.resourceId, Amount = variation.resourceAmount })
        : [];

    /// There will be no more draws after today.
    bool EndsToday => TimeManager.ToGameDate(TimeUtil.FromUnixTime(endAt - 1)) == TimeManager.ToGameDate(TimeManager.Now);
    /// <summary>
    /// Comeback tickets, and ends a year or more away, get neither a countdown nor a date.
    /// </summary>
    bool ShowsEnd => !IsComebackTicket() && EndsWithinYear();
    public bool IsTicket() => variations.Exists(variation => variation.IsTicket);
    public bool IsComebackTicket() => variations.Exists(variation => variation.type == GachaVariation.GachaVariationType.ComebackTicket);
    public bool IsStartDash() => individualType == IndividualTypeStartDash;
    /// <summary>
    /// A price of 0 is not enough: with limits of total 5 and today 0, the draw isn't possible and
    /// this is false.
    /// </summary>
    public bool IsFree() => variations.Exists(variation => variation is { discountedResourceAmount: 0, IsDrawPossible: true });

    public DateTime GetEndDate() => TimeUtil.FromUnixTime(endAt);
    public bool IsExpired() => endAt < TimeManager.ClientTimeStamp;
    public bool EndsWithinYear() => GetEndDate() < TimeManager.Now.AddYears(1);
    /// <summary>
    /// Also true once the end has passed, as there is no lower bound.
    /// </summary>
    public bool IsWithinSpecifiedHours(int hours) => GetEndDate() < TimeManager.Now.AddHours(hours);

    /// The end is near enough for a countdown.
    public bool EnableCountDown() => ShowsEnd && (IsStartDash() || IsWithinSpecifiedHours(EndAtThresholdCountDownByHours));

    /// <summary>
    /// An end in 72 hours gets this, one in 47 hours the countdown. A start dash never gets this.
    /// </summary>
    public bool EnableEndAt() => ShowsEnd && !EnableCountDown();

    /// <summary>
    /// Null while no data is loaded or no conversion has this pointId.
    /// </summary>
    public GachaConversion? GetConversion() => Player.Gacha.GetConversion(pointId);
}
