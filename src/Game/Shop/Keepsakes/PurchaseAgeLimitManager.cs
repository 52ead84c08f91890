using Quorvin.Model.Constants;

namespace Quorvin.Manager;

/// The monthly spending limits by age. Everything is free, so no player ever reaches them.
public static class PurchaseAgeLimitManager
{
    public const string AgeOnLastShownPrefKey = "PurchaseStarDialog_AgeOnLastShown";

    public static IReadOnlyList<AgePricePair> OrderedAgePricePairs => [.. SharedConstants.I.iapRails.agePricePairs.OrderBy(band => band.ageCap)];

    public static bool IsAlreadyBirthdaySet => Player.User.User?.birthday is { isRegistered: true };

    /// The first day of the month in which the player was born.
    public static DateTime? Birthday => Player.User.User?.birthday is { isRegistered: true } birthday ? TimeUtil.FromUnixTime(birthday.date) : null;

    public static int AdultAge => OrderedAgePricePairs.LastOrDefault()?.ageCap + 1 ?? 0;

    /// Without a birthday, the limit for the youngest players applies.
    public static int CurrentLimitPerMonth => GetLimitPerMonth(CurrentAge ?? 0);

    /// Null until the player has entered her birthday.
    public static int? CurrentAge => Birthday is { } birthday ? CalculateAge(birthday.Year, birthday.Month) : null;

    public static bool IsAdult(int age) => age >= AdultAge;

    public static int GetLimitPerMonth(int age) => OrderedAgePricePairs.FirstOrDefault(band => band.ageCap >= age)?.limitPrice ?? int.MaxValue;

    /// In whole years. The birthday counts as the end of its month.
    public static int CalculateAge(int year, int month)
    {
        var now = TimeManager.Now;
        return Math.Max(0, now.Year - year - (month >= now.Month ? 1 : 0));
    }
}
