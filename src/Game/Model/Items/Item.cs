using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A stack of one kind of item. Stacks of the same item differ in when they expire.
public partial class Item
{
    [JsonPropertyName("itemId")] public int ItemId;
    [JsonPropertyName("itemType")] public ItemType ItemType;
    [JsonPropertyName("amount")] public int Amount;
    [JsonPropertyName("expireAt")] public long ExpireAt; // Unix seconds; 0 for never

    public static GiftableType GetGiftableType(string typeText)
    {
        GiftableTypeHelper.Parse(typeText, out var type, out _);
        return type;
    }

    public static ItemType GetItemType(string typeText)
    {
        GiftableTypeHelper.Parse(typeText, out _, out int kind);
        return (ItemType)kind;
    }

    public bool Is(ItemType type, int itemId) => ItemType == type && ItemId == itemId;
}
