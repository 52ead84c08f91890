namespace Quorvin.Scene;

/// How often something can still be had; nothing when there is no limit.
public sealed class PurchaseItemIconLimit : Component
{
    [Layout] readonly Text underLimit = null!, reachLimit = null!;

    public void Set(ShopItemInfo item)
    {
        Object.Active = item.totalCount != 0;
        (reachLimit.Object.Active, underLimit.Object.Active) = (item.IsPurchaseLimit(), !item.IsPurchaseLimit());
        reachLimit.Key = item.isSingle ? "ShopOnlyOnce" : "ShopLimitReached";
        underLimit.Value = Localize.I.Format("ShopPurchaseRest", item.PurchaseLimit);
    }
}
