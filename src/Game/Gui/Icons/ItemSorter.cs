namespace Quorvin.GUI;

/// The order in which lists show rewards.
public static class ItemSorter
{
    // Those with several kinds of a type stand in the order of their ids.
    static readonly (string Type, bool ById)[] OrderOfDrops =
    [
        ("PointResource::Star", false), ("PointResource::StarPiece", false), ("Character", true), ("Item::GachaTicket", true), ("Item::Medal", true), ("Item::RankingTicket", true),
        ("PointResource::SoulStoneLarge", false), ("PointResource::SoulStoneMedium", false), ("PointResource::SoulStoneSmall", false), ("Item::RecoverItem", true), ("Item::SkipTicket", true),
        ("Item::TrustRankMaterial", true), ("Item::SkillBook", true), ("Item::AwakeningMaterial", true), ("Item::TrainingMaterial", true),
        ("PointResource::PieceOfWisdom", false), ("PointResource::PocketMoney", false), ("PointResource::ClubBudget", false),
    ];

    /// Leaves out what stages don't drop.
    public static List<Model.OrivelleStairs.Reward> SortOrivelleStairsDropRewards(List<Model.OrivelleStairs.Reward> rewards) =>
        [.. OrderOfDrops.SelectMany(group => rewards.Where(reward => reward.giftableType == group.Type).OrderBy(reward => group.ById ? reward.giftableId : 0))];
}
