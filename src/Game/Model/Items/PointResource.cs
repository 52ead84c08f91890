/*
 * Turns a reward's type text into a currency and reads the player's balance of it from
 * Player.User.
 */
namespace Quorvin.Model;

/// The currencies and counters that the player's account holds.
public static partial class PointResource
{
    public static PointResourceType GiftableTypeToType(string giftableType)
    {
        GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
        // The kind is numbered within its own category, so "Item::Medal" must not be cast to a
        // point resource; it gives Unknown.
        return type == GiftableType.PointResource ? (PointResourceType)kind : PointResourceType.Unknown;
    }

    public static int CurrentAmount(PointResourceType type)
    {
        // Before the account is loaded, a blank user answers.
        var user = Player.User.Data?.user ?? new();
        switch (type)
        {
            case PointResourceType.Star: return user.Star;
            case PointResourceType.PurchasedStar: return user.purchasedStar;
            case PointResourceType.StarPiece: return user.starPiece;
            // Capped before the cast: a budget of 3,000,000,000 gives 2,147,483,647 instead of
            // wrapping round to a negative number.
            case PointResourceType.ClubBudget: return (int)Math.Min(user.clubBudget, int.MaxValue);
            case PointResourceType.PocketMoney: return (int)Math.Min(user.pocketMoney, int.MaxValue);
            case PointResourceType.Yell: return user.yell;
            case PointResourceType.SoulStoneSmall: return user.skillPoints?.small ?? 0;
            case PointResourceType.SoulStoneMedium: return user.skillPoints?.medium ?? 0;
            case PointResourceType.SoulStoneLarge: return user.skillPoints?.large ?? 0;
            case PointResourceType.PieceOfWisdom: return user.pieceOfWisdom;
            case PointResourceType.YouthPoint: return user.youthPoint;
        }
        Log.ErrorOnce($"unknown type: {type}");
        return 0;
    }
}
