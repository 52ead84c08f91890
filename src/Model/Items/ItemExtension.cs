namespace Quorvin.Model;

public static class ItemExtension
{
    /// The stacks of one item, each with its own expiry.
    public static List<Item> FindAllByItemId(this List<Item> items, ItemType type, int itemId) => items.FindAll(item => item.Is(type, itemId));
}
