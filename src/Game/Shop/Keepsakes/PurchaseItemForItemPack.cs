using Quorvin.Iap;

namespace Quorvin.Scene;

/// Gems with other things.
public sealed class PurchaseItemForItemPack : PurchaseItem
{
    [Layout] readonly List<GiftableObjectIcon> icons = [];

    public override void Set(IapProduct item, int limit)
    {
        base.Set(item, limit);
        var contents = item.AllContents();
        for (int i = 0; i < icons.Count; i++)
        {
            icons[i].Object.Active = i < contents.Count;
            if (i < contents.Count) icons[i].SetGiftItem(contents[i].giftableType, contents[i].giftableId, contents[i].amount);
        }
    }
}
