/*
 * Carries the state of a ranking for MypageIcon, where it is optional.
 */
namespace Quorvin.Model;

public class MypageRanking
{
    public uint rankingId;
    public bool isAggregated;
    public int receivedAt;
}
