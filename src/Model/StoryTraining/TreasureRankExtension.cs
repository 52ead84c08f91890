/*
 * Converts a number to a TreasureRank: 1 to 3 become Bronze, Silver and Gold, and anything else,
 * such as 4 or -1, becomes None.
 */
namespace Quorvin.Model.Enum;

public static class TreasureRankExtension
{
    public static TreasureRank ToTreasureRank(int value) => value is >= 1 and <= 3 ? (TreasureRank)value : TreasureRank.None;
}
