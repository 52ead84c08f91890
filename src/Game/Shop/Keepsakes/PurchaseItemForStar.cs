/*
 * Adds the number of gems to the common card: 100 and 20 additional ones are shown as 120.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// A package of gems only.
public sealed class PurchaseItemForStar : PurchaseItem
{
    [Layout] readonly Text qtyCount = null!;

    public override void Set(IapProduct item, int limit)
    {
        base.Set(item, limit);
        qtyCount.Value = Localize.I.Format("ShopStarCount", item.quantity + item.additionalQuantity);
    }
}
