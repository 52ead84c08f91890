/*
 * Carries the player's point total in one ranking and its end.
 */
namespace Quorvin.Model;

public class RankingState
{
    public int rankingId;
    public int endAt; // Unix seconds
    public int totalPoint;
}
