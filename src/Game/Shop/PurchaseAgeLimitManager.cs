namespace Quorvin.Manager;

public static class PurchaseAgeLimitManager
{
    public const string AgeOnLastShownPrefKey = "PurchaseStarDialog_AgeOnLastShown";

    public static bool IsAlreadyBirthdaySet => Player.User.Data?.user?.birthday is { isRegistered: true };

    /// In whole years. The month of birth counts as not yet over.
    public static int CalculateAge(int year, int month)
    {
        var now = TimeManager.Now;
        return Math.Max(0, now.Year - year - (month >= now.Month ? 1 : 0));
    }
}
