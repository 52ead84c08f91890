namespace Quorvin.Model;

public class PlayerItemController : PlayerModelController<PlayerItem>
{
    public List<Item> Items => Data?.items ?? [];

    public List<Item> NonExpiredItems => Items.FindAll(item => item.ExpireAt == 0 || item.ExpireAt > TimeManager.ClientTimeStamp);

    public void AddOrUpdateItem(Item item)
    {
        if (Data?.GetByItemId(item.ItemType, item.ItemId) is { } held) Items.Remove(held);
        Items.Add(item);
    }

    /// Adds a reward that the server has already confirmed. Types other than items are stored elsewhere.
    public void AddReward(string giftableType, int giftableId, int amount)
    {
        if (Item.GetGiftableType(giftableType) == GiftableType.Item)
            Data?.AddItem(new() { ItemType = Item.GetItemType(giftableType), ItemId = giftableId, Amount = amount });
    }

    /// An empty stack when the player has none.
    public Item GetRequireItem(ItemType itemType, int itemId) => Data?.GetByItemId(itemType, itemId) ?? new() { ItemType = itemType, ItemId = itemId };

    public Item GetRequireItem(Item item) => GetRequireItem(item.ItemType, item.ItemId);

    public void ConsumeItem(Item item) => ConsumeItem(item.ItemType, item.ItemId, item.Amount);

    /// The server checks the amount. If the player seems to have too little, nothing changes here.
    public void ConsumeItem(ItemType itemType, int itemId, int amount)
    {
        if (Data?.GetByItemId(itemType, itemId) is { } held && held.Amount >= amount) held.Amount -= amount;
        else Log.Error($"{itemType} {itemId} can't be used up");
    }

    public bool Has(Item item) => Items.Exists(held => held.Is(item.ItemType, item.ItemId) && held.Amount >= item.Amount);

    public bool HasOneOrMore(Item item) => HasOneOrMore(item.ItemType, item.ItemId);

    public bool HasOneOrMore(ItemType type, int id) => Items.Exists(held => held.Is(type, id) && held.Amount > 0);
}
