/*
 * Carries an amount of one present and converts it to an Item, finding the item type from the
 * type's name.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class MemoryPiece
{
    public string giftableType = "";
    public uint giftableId;
    public uint amount;

    public Item ToItem() => new() { ItemType = Item.GetItemType(giftableType), ItemId = (int)giftableId, Amount = (int)amount };
}
