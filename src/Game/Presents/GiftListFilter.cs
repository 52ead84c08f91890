/*
 * Decides whether a present belongs to a tab by looking up its type in a fixed table. The keys
 * must match giftableType exactly. A new type needs an entry here to appear under a tab of its
 * own.
 */
namespace Quorvin.Scene.Gift;

/// Which presents a tab of the box shows. Skip tickets, titles and all types that aren't listed here appear only under "all".
public static class GiftListFilter
{
    static readonly Dictionary<string, TabMode> Tabs = new()
    {
        ["Character"] = TabMode.Character,
        ["Item::SuccessItem"] = TabMode.Item, ["Item::AwakeningMaterial"] = TabMode.Item, ["Item::GachaTicket"] = TabMode.Item,
        ["Item::RecoverItem"] = TabMode.Item, ["Item::PresentItem"] = TabMode.Item, ["Item::RankingTicket"] = TabMode.Item,
        ["Item::TrustRankMaterial"] = TabMode.Item, ["Item::Medal"] = TabMode.Item, ["Item::SkillBook"] = TabMode.Item,
        ["Item::TrainingMaterial"] = TabMode.Item,
        ["PointResource::Star"] = TabMode.Star, ["PointResource::StarPiece"] = TabMode.Star,
        ["PointResource::ClubBudget"] = TabMode.Item, ["PointResource::PocketMoney"] = TabMode.Item, ["PointResource::PieceOfWisdom"] = TabMode.Item,
        ["PointResource::SoulStoneLarge"] = TabMode.Item, ["PointResource::SoulStoneMedium"] = TabMode.Item, ["PointResource::SoulStoneSmall"] = TabMode.Item,
        ["Trophy"] = TabMode.Item,
    };

    /// <summary>
    /// "Item::Medal" is shown under All and Item, but not under Star. A type without an entry fails
    /// the lookup, so its tab is never compared.
    /// </summary>
    public static bool IsShown(Model.Gift gift, TabMode tab) => tab == TabMode.All || Tabs.TryGetValue(gift.giftableType, out var its) && its == tab;
}
