/*
 * Writes the date, the number of gems and the price of one order into a row.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// A keepsake that the player has received.
public sealed class PurchaseHistoryItem : Component
{
    [Layout] readonly Text date = null!, quantity = null!, price = null!;

    public void Set(PaymentOrder order)
    {
        date.Value = TimeUtil.FromUnixTime(order.purchasedAt).ToString(Localize.I.Get("PurchaseHistoryDateFormat"));
        quantity.Value = $"{Localize.I.Get("MilbekStar")}×{order.quantity}";
        // Halves go to the even number: 2.5 becomes 2, and 3.5 becomes 4.
        price.Value = Localize.I.Format("ShopRealCurrency", Math.Round(order.price));
    }
}
