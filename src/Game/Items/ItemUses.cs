namespace Quorvin;

/// Where the player can use an item, as a link to a place. Null for items that are used wherever they are needed.
public static class ItemUses
{
    public static string? PlaceOf(Item item) => item.ItemType switch
    {
        ItemType.GachaTicket => $"gacha/ticket/{item.ItemId}",
        ItemType.SkipTicket => Player.Mypage.Data?.mypage?.placeToSkip ?? "match",
        ItemType.AwakeningMaterial => "awakening",
        ItemType.SkillBook when item.ItemId != SharedConstants.I.character.hallOfFame.skill.replaceItemSkillBookId => "lessons",
        ItemType.TrustRankMaterial => "trust",
        ItemType.Medal => item.ItemId == SharedConstants.I.drill.boost.itemMedalId ? "drill" : ExchangeOf(item.ItemId),
        _ => null,
    };

    // Each kind of medal has its own section in the exchange.
    static string ExchangeOf(int medal) =>
        Master.ShopCategory.FirstOrDefault(part => part.spriteName == Master.ItemMedal.Get(medal)?.overrideImagePath) is { } part
            ? $"shop/exchange/{part.id}" : "shop";

    /// The text key of a short name for that place. Null for an item whose name says it already.
    public static string? WordOf(string giftableType, int id)
    {
        GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
        return type switch
        {
            GiftableType.Character when Master.Character.Get(id)?.SupplyKind == SupplyKind.Levels => "TrainingTabLevelup",
            GiftableType.Item => (ItemType)kind switch
            {
                ItemType.AwakeningMaterial => "TrainingTabAwakening",
                ItemType.SkillBook => "TrainingTabLessons",
                ItemType.TrustRankMaterial => "CharacterMenuTrust",
                _ => null,
            },
            GiftableType.PointResource when (PointResourceType)kind is PointResourceType.SoulStoneSmall or PointResourceType.SoulStoneMedium
                or PointResourceType.SoulStoneLarge => "TrainingTabSkill",
            GiftableType.MemorialPhoto => "MemorialLinkTypeLessPhoto",
            _ => null,
        };
    }

    public static string PlaceOf(PointResourceType points) => points == PointResourceType.PieceOfWisdom ? "tactic" : "nurture/talents";
}
