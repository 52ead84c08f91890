namespace Quorvin.Model;

/// A product of the exchange, with the player's limits for it.
public class ShopItemInfo
{
    const string StartDashIndividualType = "StartDash";
    const int MaxPurchaseCount = 9999;

    public int id;
    public string title = "";
    public string description = "";
    public List<ShopItemRequirement> requirements = []; // the first one is shown on the button
    public int totalCount; // 0 for no limit
    public int boughtCount;
    public bool isSingle; // it can't be bought again, ever
    public long startAt; // Unix seconds, like the next one
    public long endAt;
    public string individualType = "";
    public List<ShopItemContent> contents = [];
    public string iconImagePath = "";
    public bool isOnSale;

    public DateTime EndAt => TimeUtil.FromUnixTime(endAt);

    /// How many more the player can buy.
    public int PurchaseLimit => totalCount == 0 ? MaxPurchaseCount : totalCount - boughtCount;

    public bool CanExchange => PurchaseLimit > 0 && requirements.TrueForAll(requirement => requirement.CanExchange(isOnSale));

    public string ConsumableTypeFirstRequirement => FirstRequirement?.consumableType ?? "";
    public int ConsumableAmountFirstRequirement => FirstRequirement?.GetRequireAmount(isOnSale) ?? 0;
    public int GetPossessionFirstRequirement => FirstRequirement?.PossessionAmount() ?? 0;

    public string GiftableTypeFirstContent => FirstContent?.giftableType ?? "";
    public int GiftableIdFirstContent => FirstContent?.giftableId ?? 0;
    public int ProductAmountFirstContent => FirstContent?.amount ?? 0;
    public int GetPossessionFirstContent => FirstContent is { } content ? GiftableTypeHelper.GetAmount(content.giftableType, content.giftableId) : 0;

    ShopItemRequirement? FirstRequirement => RequirementExists() ? requirements[0] : null;
    ShopItemContent? FirstContent => ContentExists() ? contents[0] : null;

    /// "Towel ×4", for this number of products.
    public string TitleFor(int products) => Localize.I.Format("GiftItemTitle", title,
        IsCombine() ? GiftableTypeHelper.AmountOf("", products)
            : GiftableTypeHelper.AmountOf(FirstContent?.giftableType ?? "", (long)ProductAmountFirstContent * products));

    public bool ContentExists()
    {
        if (contents.Count == 0) Log.ErrorOnce("A product has no contents");
        return contents.Count > 0;
    }

    public bool RequirementExists()
    {
        if (requirements.Count == 0) Log.ErrorOnce("A product has no price");
        return requirements.Count > 0;
    }

    /// Sold out for this player.
    public bool IsPurchaseLimit() => PurchaseLimit < 1;

    /// How many the player can afford.
    public int CanExchangeAmount() => requirements.Select(requirement => requirement.CanExchangeAmount(isOnSale)).Append(PurchaseLimit).Min();

    public bool IsStartDash() => individualType.EndsWith(StartDashIndividualType, StringComparison.Ordinal);

    /// A package with several items and its own name.
    public bool IsCombine() => contents.Count > 1;

    public bool IsAwakeningMaterialContainedInContents() => contents.Exists(content => content.IsAwakeningMaterial);
    public bool IsTicketContainedInContents() => contents.Exists(content => content.IsTicket);
    public bool IsCharacterContainedInContents() => contents.Exists(content => content.IsCharacter());
    public bool IsOtherItemContainedInContents() =>
        contents.Exists(content => !content.IsAwakeningMaterial && !content.IsTicket && !content.IsCharacter());

    /// Subtracts the price at once. The server sends the new amounts later.
    public void RequirementsSubtract(int count) => requirements.ForEach(requirement => requirement.Subtract(isOnSale, count));
}
