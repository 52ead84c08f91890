/*
 * Holds the player's progress in a scarecrow event and picks out one of its rankings by type.
 */
namespace Quorvin.Model;

public class ScarecrowDetail
{
    public int totalMatchTimes;
    public int ticketNum;
    public List<ScarecrowRanking> rankings = [];
    public bool isAggregated;
    public long rankRewardReceivedAt; // 0 while the rewards are unclaimed

    /// <summary>
    /// The first entry of this type wins; null if there is none.
    /// </summary>
    public ScarecrowRanking? GetRankingOf(int rankingType) => rankings.Find(ranking => ranking.rankingType == rankingType);
}
