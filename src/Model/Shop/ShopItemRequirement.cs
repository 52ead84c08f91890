/*
 * Compares one price component with what the player owns and deducts it after a purchase.
 * ShopItemInfo combines the components: all must be affordable, and the smallest amount counts.
 */
namespace Quorvin.Model;

/// A part of a price.
public class ShopItemRequirement
{
    public string consumableType = "";
    public int consumableId;
    public ulong consumableAmount;
    public ulong consumableDiscountAmount; // during a sale

    public int GetRequireAmount(bool sale) => unchecked((int)(sale ? consumableDiscountAmount : consumableAmount));

    public int PossessionAmount() => GiftableTypeHelper.GetAmount(consumableType, consumableId);

    public bool CanExchange(bool sale) => PossessionAmount() >= GetRequireAmount(sale);

    /// <summary>
    /// Whole units only: 250 held at a price of 100 give 2. A price of 0 gives 0, which avoids a
    /// division by zero.
    /// </summary>
    public int CanExchangeAmount(bool sale) => GetRequireAmount(sale) is var price and not 0 ? PossessionAmount() / price : 0;

    public ItemType GetItemType() => Item.GetItemType(consumableType);

    public Item? GetPlayerItem() => Player.Item.Data?.GetByItemId(GetItemType(), consumableId);

    public bool IsCharacter() => GiftableTypeHelper.IsCharacter(consumableType);

    public bool IsPointResource() => Item.GetGiftableType(consumableType) == GiftableType.PointResource;

    /// Currencies and cards are updated by the server's answer.
    public void Subtract(bool sale, int count)
    {
        // An item that the player doesn't hold is skipped as well.
        if (IsPointResource() || IsCharacter() || GetPlayerItem() is not { } held) return;
        // With 250 held, 2 units at 100 leave 50; the amount stops at 0.
        held.Amount = Math.Max(0, held.Amount - count * GetRequireAmount(sale));
    }
}
