namespace Quorvin.Model;

/// A part of the contents of a product.
public record ShopItemContent
{
    public string giftableType = "";
    public int giftableId;
    public int amount;
    public int characterLevel;

    public bool IsAwakeningMaterial => IsItem && GetItemType() == ItemType.AwakeningMaterial;
    public bool IsTicket => IsItem && GetItemType() is ItemType.GachaTicket or ItemType.RankingTicket;

    // Other types have separate ids.
    bool IsItem => Item.GetGiftableType(giftableType) == GiftableType.Item;

    public ItemType GetItemType() => Item.GetItemType(giftableType);

    public bool IsCharacter() => GiftableTypeHelper.IsCharacter(giftableType);
}
