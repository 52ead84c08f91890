/*
 * Pairs a ranking's id with the flag that says whether it is aggregated.
 */
namespace Quorvin.Model;

public class RankingStatus
{
    public uint id;
    public bool isAggregated;
}
