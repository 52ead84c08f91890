/*
 * Adds the package's contents to the common card, one icon for each, with type, id and amount.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// A package of gems and other items.
public sealed class PurchaseItemForItemPack : PurchaseItem
{
    [Layout] readonly List<GiftableObjectIcon> icons = [];

    public override void Set(IapProduct item, int limit)
    {
        base.Set(item, limit);
        var contents = item.AllContents();
        // The icons come from the layout, so no function to create them is passed.
        icons.Fill(contents, (icon, content) => icon.SetGiftItem(content.giftableType, content.giftableId, content.amount));
    }
}
