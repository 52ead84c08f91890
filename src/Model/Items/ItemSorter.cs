/*
 * Orders rewards and items by a place in a list, then in part by id. Rewards are looked up by
 * their giftable type text in Drops or Returns, while the player's own items get fixed places from
 * their ItemType. The sorts are stable: entries with equal keys keep their incoming order. Each
 * method returns a new list and leaves its input alone.
 */
namespace Quorvin.Model;

/// Sorts lists of rewards and items.
public static class ItemSorter
{
    /// <summary>
    /// Awakening materials with this id or a higher one count as rare: 9999 is common, 10000 is
    /// rare.
    /// </summary>
    const int FirstRareMaterial = 10000;

    /// <summary>
    /// The position is the sort key, and for stage drops the list is also the filter. A type added
    /// here therefore also becomes visible among the drops of OrivelleStairs.
    /// </summary>
    static readonly string[] Drops =
    [
        "PointResource::Star", "PointResource::StarPiece", "Character", "Item::GachaTicket", "Item::Medal", "Item::RankingTicket",
        "PointResource::SoulStoneLarge", "PointResource::SoulStoneMedium", "PointResource::SoulStoneSmall",
        "Item::RecoverItem", "Item::SkipTicket", "Item::TrustRankMaterial", "Item::SkillBook", "Item::AwakeningMaterial", "Item::TrainingMaterial",
        "PointResource::PieceOfWisdom", "PointResource::PocketMoney", "PointResource::ClubBudget",
    ];

    /// <summary>
    /// Common awakening materials have place 4, rare ones place 11, just before gacha tickets.
    /// </summary>
    static readonly string[] Returns =
    [
        "PointResource::SoulStoneSmall", "PointResource::SoulStoneMedium", "PointResource::SoulStoneLarge", "PointResource::PieceOfWisdom",
        "Item::AwakeningMaterial", "Item::TrainingMaterial", "Item::SkillBook", "Item::TrustRankMaterial", "Item::RecoverItem", "Item::SkipTicket",
        "Item::Medal", RareMaterial, "Item::GachaTicket",
    ];

    // A separate sort order for items without a type of their own.
    const string RareMaterial = "Item::AwakeningMaterial, rare";

    /// Leaves out items that stages don't drop.
    public static List<OrivelleStairs.Reward> SortOrivelleStairsDropRewards(List<OrivelleStairs.Reward> rewards) =>
        [.. rewards.Where(reward => Drops.Contains(reward.giftableType)).OrderBy(reward => PlaceOf(reward.giftableType))
            .ThenBy(reward => IdOf(reward.giftableType, reward.giftableId))];

    /// Titles come first, items without a sort order last.
    public static List<GiftableReward> SortLeagueMatchRewards(List<GiftableReward> rewards) =>
        [.. rewards.OrderBy(reward => PlaceOf(reward.giftableType)).ThenBy(reward => IdOf(reward.giftableType, reward.giftableId))];

    /// The refund for removed links, small items first.
    public static List<GiftableReward> SortMemorialLinkResetItems(IEnumerable<GiftableReward> items) =>
        [.. items.OrderBy(PlaceOfReturn).ThenBy(item => item.giftableType, StringComparer.Ordinal).ThenBy(item => item.giftableId)];

    /// <summary>
    /// Types missing from Returns get 13, the length of the list, and so come last. The caller then
    /// orders them by type and id, so that they don't mix.
    /// </summary>
    static int PlaceOfReturn(GiftableReward item)
    {
        bool isRare = item is { giftableType: "Item::AwakeningMaterial", giftableId: >= FirstRareMaterial };
        return Array.IndexOf(Returns, isRare ? RareMaterial : item.giftableType) is >= 0 and var place ? place : Returns.Length;
    }

    /// <summary>
    /// Epithets get -1, ahead of Star at 0. An unlisted type gets 18, the length of Drops, instead
    /// of the -1 of IndexOf, which would put it first.
    /// </summary>
    static int PlaceOf(string type) => type == $"{GiftableType.Epithet}" ? -1 : Array.IndexOf(Drops, type) is >= 0 and var place ? place : Drops.Length;

    /// <summary>
    /// Only items and characters are ordered by id. The others share 0 and keep their incoming
    /// order within a place.
    /// </summary>
    static int IdOf(string type, int id) => type.StartsWith("Item", StringComparison.Ordinal) || type == $"{GiftableType.Character}" ? id : 0;

    /// Some types are hidden in the player's item list.
    public static List<Item> SortItemSceneItemList(IEnumerable<Item> items) => [.. items.Where(item => PlaceOf(item) != null).OrderBy(PlaceOf)];

    /// <summary>
    /// Null hides the item: SortItemSceneItemList filters on it before sorting. Rare awakening
    /// materials move from place 1 to 8, behind the medals.
    /// </summary>
    static int? PlaceOf(Item item) => item.ItemType switch
    {
        ItemType.AwakeningMaterial => item.ItemId < FirstRareMaterial ? 1 : 8,
        ItemType.TrainingMaterial => 2,
        ItemType.SkillBook => 3,
        ItemType.TrustRankMaterial => 4,
        ItemType.RecoverItem => 5,
        ItemType.SkipTicket => 6,
        ItemType.Medal => 7,
        ItemType.GachaTicket => 9,
        ItemType.Unknown => 10,
        _ => null,
    };
}
