/*
 * Loads the board of a ranking and caches it in Player for a limited time.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The board of a ranking.
public class RankingRecordsTask(uint rankingId) : ApiTask<RankingRecord>(Get, $"/rankings/{rankingId}/records")
{
    /// <summary>
    /// True with no cached board or an expired one; only a fresh board makes the request needless.
    /// </summary>
    public override bool Available => Player.RankingRecord.Get(rankingId) is not { IsExpired: false };

    protected override void UpdateModel()
    {
        // The id and the expiry are set on the client, before the board goes into the cache.
        if (Answer is not { } board) return;
        (board.rankingId, board.expireAt) = (rankingId, TimeManager.ClientTimeStamp + SharedConstants.I.ranking.clientCacheTime);
        Player.RankingRecord.Set(board);
        // Brings the place in the cached standing up to that of the newer board.
        if (Player.UserRanking.Get(rankingId) is { } standing && board.userInfo is { } info) standing.ranked = info.ranked;
    }
}
