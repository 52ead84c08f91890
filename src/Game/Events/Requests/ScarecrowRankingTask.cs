/*
 * Loads one of a scarecrow event's boards and caches it for a limited time.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// A board of a scarecrow event.
public class ScarecrowRankingTask(uint id, uint rankingType) : ApiTask<RankingRecord>(Get, $"/scarecrows/{id}/rankings/{rankingType}/show")
{
    protected override void UpdateModel()
    {
        // The board is stored with its rankingType, which tells it from the event's other boards.
        if (Answer != null) Player.ScarecrowRanking.Set(new(rankingType, Answer, TimeManager.ClientTimeStamp + SharedConstants.I.scarecrow.clientCacheTime));
    }
}
