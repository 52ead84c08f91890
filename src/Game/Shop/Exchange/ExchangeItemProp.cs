namespace Quorvin.Scene;

/// A price, red when the player can't afford it. In a sale, also shows the old price.
public sealed class ExchangeItemProp : Component
{
    const int RequireUpperLimit = 999_999;

    [Layout] readonly ShopCategoryIcon requireIcon = null!;
    [Layout] readonly Text requireAmount = null!, saleBeforeRequireAmount = null!;

    public void Set(string spriteName, ShopItemRequirement price, bool sale)
    {
        requireIcon.Set(spriteName);
        string amount = price.GetRequireAmount(sale).UpTo(RequireUpperLimit);
        requireAmount.Value = price.CanExchange(sale) ? amount : $"<color=#f12222>{amount}</color>";
        saleBeforeRequireAmount.Object.Active = sale;
        saleBeforeRequireAmount.Value = price.GetRequireAmount(false).UpTo(RequireUpperLimit);
    }
}
