/*
 * Gets a rank's icon from RankIcon by the rank's Value.
 */
namespace Quorvin;

public static class PotentialRankExtensions
{
    public static Picture? GetSprite(this PotentialRank rank) => RankIcon.GetSprite(rank.Value);
}
