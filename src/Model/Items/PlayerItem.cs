namespace Quorvin.Model;

/// The player's inventory. What the server gives or takes has its own expiry; what the game spends comes from the first
/// stack.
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

    /// Of any expiry. Returns how many stacks there were.
    public int RemoveAllByItemId(ItemType type, int itemId) => items.RemoveAll(item => item.Is(type, itemId));
}
