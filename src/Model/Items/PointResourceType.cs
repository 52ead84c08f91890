/*
 * Names must match the master table's type texts without their prefix; Unknown is the default.
 */
namespace Quorvin.Model;

public enum PointResourceType
{
    Unknown, Star, StarPiece, PurchasedStar, ClubBudget, PocketMoney, Yell, SoulStoneSmall, SoulStoneMedium, SoulStoneLarge, PieceOfWisdom,
    YouthPoint,
}
