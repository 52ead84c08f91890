namespace Quorvin.Model;

/// The player's items. Changes by the server include the expiry date; the game itself takes items from the first stack.
public class PlayerItem
{
    public List<Item> items = [];

    public int GetItemAmount(ItemType type, int itemId) => GetByItemId(type, itemId)?.Amount ?? 0;

    public Item? GetByItemId(ItemType type, int itemId) => items.Find(item => item.Is(type, itemId));

    public Item? GetByItemIdAndExpireAt(ItemType type, int itemId, long expireAt) => items.Find(item => item.Is(type, itemId) && item.ExpireAt == expireAt);

    public void AddItem(Item item)
    {
        if (GetByItemIdAndExpireAt(item.ItemType, item.ItemId, item.ExpireAt) is { } held) held.Amount += item.Amount;
        else items.Add(item);
    }

    public void ReplaceItemCount(Item item)
    {
        if (GetByItemIdAndExpireAt(item.ItemType, item.ItemId, item.ExpireAt) is { } held) held.Amount = item.Amount;
        else items.Add(item);
    }

    /// Removes stacks with any expiry date. Returns their number.
    public int RemoveAllByItemId(ItemType type, int itemId) => items.RemoveAll(item => item.Is(type, itemId));
}
