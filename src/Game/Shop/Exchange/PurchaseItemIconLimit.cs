namespace Quorvin.Scene;

/// How often something can still be had; nothing when there is no limit.
public sealed class PurchaseItemIconLimit : Component
{
    [Layout] readonly Text underLimit = null!;
    [Layout] readonly SceneObject reachLimit = null!;

    public void Set(ShopItemInfo item) => Set(item.totalCount, item.PurchaseLimit);

    public void Set(int totalCount, int left)
    {
        Object.Active = totalCount != 0;
        (reachLimit.Active, underLimit.Object.Active) = (left < 1, left >= 1);
        underLimit.Value = Localize.I.Format("ShopPurchaseRest", left);
    }
}
