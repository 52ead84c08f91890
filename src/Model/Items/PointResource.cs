/*
 * Translates type texts to point resource types and reads or lowers the player's amounts. The
 * amounts live in Player.User.Data, which may be missing: then reading gives the amounts of a new
 * user and subtracting does nothing.
 */
namespace Quorvin.Model;

/// The currencies and counters of the player's account.
public static class PointResource
{
    /// <summary>
    /// Goes by the text alone, whereas GetPointResourceType in the master row class looks up the
    /// row by id.
    /// </summary>
    public static PointResourceType GiftableTypeToType(string giftableType)
    {
        GiftableTypeHelper.Parse(giftableType, out var type, out int kind);
        return type == GiftableType.PointResource ? (PointResourceType)kind : PointResourceType.Unknown;
    }

    public static bool IsSoulStone(PointResourceType type) =>
        type is PointResourceType.SoulStoneSmall or PointResourceType.SoulStoneMedium or PointResourceType.SoulStoneLarge;

    public static int CurrentAmount(PointResourceType type)
    {
        // A blank user stands in before the data is there, so callers needn't check for null.
        var user = Player.User.Data?.user ?? new();
        switch (type)
        {
            case PointResourceType.Star: return user.Star;
            case PointResourceType.PurchasedStar: return user.purchasedStar;
            case PointResourceType.StarPiece: return user.starPiece;
            // The amount is capped, since it may exceed an int: 3,000,000,000 is returned as
            // 2,147,483,647.
            case PointResourceType.ClubBudget: return (int)Math.Min(user.clubBudget, int.MaxValue);
            case PointResourceType.PocketMoney: return (int)Math.Min(user.pocketMoney, int.MaxValue);
            case PointResourceType.Yell: return user.yell;
            case PointResourceType.SoulStoneSmall: return user.skillPoints?.small ?? 0;
            case PointResourceType.SoulStoneMedium: return user.skillPoints?.medium ?? 0;
            case PointResourceType.SoulStoneLarge: return user.skillPoints?.large ?? 0;
            case PointResourceType.PieceOfWisdom: return user.pieceOfWisdom;
            case PointResourceType.YouthPoint: return user.youthPoint;
        }
        // Reached by Unknown and by numbers without a name; the caller gets 0 rather than an
        // exception.
        Log.ErrorOnce($"Nobody counts points of the type {type}");
        return 0;
    }

    /// Subtracts spirit stones until the server sends the new amounts.
    public static void ConsumeSoulStoneAmount(PointResourceType type, int consumeNumber)
    {
        if (Player.User.Data?.user?.skillPoints is not { } stones) return;
        if (type == PointResourceType.SoulStoneSmall) Take(ref stones.small);
        else if (type == PointResourceType.SoulStoneMedium) Take(ref stones.medium);
        else if (type == PointResourceType.SoulStoneLarge) Take(ref stones.large);
        else Log.Error($"{type} is no stone");

        // Works on the field itself through the reference. A stock of 8 less 5 becomes 3, but a
        // stock of 5 stays 5 when 8 are asked for, so it never becomes negative this way.
        void Take(ref int stock)
        {
            if (stock >= consumeNumber) stock -= consumeNumber;
        }
    }
}
