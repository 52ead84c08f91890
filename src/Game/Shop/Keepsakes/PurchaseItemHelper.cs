/*
 * Decides whether a price would break the monthly limit, and writes prices for display.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// <summary>
/// With 4000 already billed and a limit of 5000, a price of 1000 is still allowed, since only a sum
/// above the limit exceeds it. Decimals of the price are cut off.
/// </summary>
public static class PurchaseItemHelper
{
    const string Yen = "JPY", Zell = "ZELL";

    /// The limit applies only to prices in these currencies.
    public static bool IsMonthlyLimitExceeded(IapProduct item, int billingLimit) => item.currency is Yen or Zell
        && billingLimit < (Player.User.User?.monthlyBilling ?? 0) + (int)decimal.Parse(item.NumberPrice, System.Globalization.CultureInfo.InvariantCulture);

    public static string PriceOf(IapProduct item) => item.currency switch
    {
        Yen => Localize.I.Format("ShopRealCurrency", item.NumberPrice),
        Zell => Localize.I.Format("ShopRealZellCurrency", item.NumberPrice),
        _ => Localize.I.Format("ShopRealCurrencyOverSeas", item.currency, item.NumberPrice),
    };
}
