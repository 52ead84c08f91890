namespace Quorvin.Scene;

/// How many more times a product can be bought; hidden without a limit.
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
