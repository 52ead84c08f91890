/*
 * Represents a stack of items with the field names of the JSON data, and finds the table entry
 * behind an item type and id. GetMasterItem chooses the table by the type and wraps its row in a
 * MasterItem, so callers handle titles and thumbnails in the same way for the different tables.
 * Type texts are taken apart by GiftableTypeHelper.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A stack of one kind of item. Stacks of the same item have different expiry dates.
public class Item
{
    [JsonPropertyName("itemId")] public int ItemId;
    [JsonPropertyName("itemType")] public ItemType ItemType;
    [JsonPropertyName("amount")] public int Amount;
    [JsonPropertyName("expireAt")] public long ExpireAt; // Unix seconds; 0 for never

    /// <summary>
    /// The counterpart of GiftableTypeHelper.Parse: a stack of type Medal gives "Item::Medal".
    /// Renaming a member of ItemType therefore changes this text.
    /// </summary>
    public string GiftableType => $"Item::{ItemType}";

    public static GiftableType GetGiftableType(string typeText)
    {
        GiftableTypeHelper.Parse(typeText, out var type, out _);
        return type;
    }

    /// <summary>
    /// The result is meaningful only for the categories Item and MemorialPhoto. For others the
    /// number comes from another enumeration or is 0.
    /// </summary>
    public static ItemType GetItemType(string typeText)
    {
        GiftableTypeHelper.Parse(typeText, out _, out int kind);
        return (ItemType)kind;
    }

    public static MasterItem GetMasterItem(string typeText, int giftableId) => GetMasterItem(GetItemType(typeText), giftableId);

    public static MasterItem GetMasterItem(ItemType itemType, int itemId)
    {
        // A type without a line here ends as null, just like an id without a row, and both
        // continue with the fallback below. A new item type needs its table and its wrapper here.
        var found = itemType switch
        {
            ItemType.AwakeningMaterial => Wrap(Manager.Master.ItemAwakeningMaterial.Get(itemId), row => new AwakeningMaterial(row)),
            ItemType.GachaTicket => Wrap(Manager.Master.ItemGachaTicket.Get(itemId), row => new GachaTicket(row)),
            ItemType.RecoverItem => Wrap(Manager.Master.ItemRecoverItem.Get(itemId), row => new RecoverItem(row)),
            ItemType.RankingTicket => Wrap(Manager.Master.ItemRankingTicket.Get(itemId), row => new RankingTicket(row)),
            ItemType.SkipTicket => Wrap(Manager.Master.ItemSkipTicket.Get(itemId), row => new SkipTicketItem(row)),
            ItemType.TrustRankMaterial => Wrap(Manager.Master.ItemTrustRankMaterial.Get(itemId), row => new TrustRankMaterial(row)),
            ItemType.Medal => Wrap(Manager.Master.ItemMedal.Get(itemId), row => new MedalItem(row)),
            ItemType.SkillBook => Wrap(Manager.Master.ItemSkillBook.Get(itemId), row => new SkillBookItem(row)),
            ItemType.TrainingMaterial => Wrap(Manager.Master.ItemTrainingMaterial.Get(itemId), row => new TrainingMaterialItem(row)),
            ItemType.AdventureSupport => Wrap(Manager.Master.ItemAdventureSupport.Get(itemId), row => new AdventureSupportItem(row)),
            _ => null,
        };
        if (found != null) return found;
        Log.ErrorOnce($"No table knows the item {itemType} {itemId}");
        // Callers use the result without a null check, for example to read its title.
        return new UnknownItem();
    }

    public MasterItem MasterItem() => GetMasterItem(ItemType, ItemId);

    public bool Is(ItemType type, int itemId) => ItemType == type && ItemId == itemId;

    /// <summary>
    /// Wrappers such as GachaTicket read the row's title in their constructor, so they must not be
    /// created for a missing row.
    /// </summary>
    static MasterItem? Wrap<TRow>(TRow? row, Func<TRow, MasterItem> wrap) where TRow : class => row == null ? null : wrap(row);
}
