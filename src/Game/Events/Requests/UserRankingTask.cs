using Quorvin.Model;

namespace Quorvin.Network;

/// The player's place in a ranking.
public class UserRankingTask(uint rankingId) : ApiTask<UserRanking>(Get, $"/rankings/{rankingId}")
{
    public override bool Available => Player.UserRanking.Get(rankingId) is not { IsExpired: false };

    protected override void UpdateModel()
    {
        if (Answer is not { } standing) return;
        standing.expireAt = TimeManager.ClientTimeStamp + SharedConstants.I.ranking.clientCacheTime;
        Player.UserRanking.Set(standing);
        // The board that was fetched with the old place is no longer right.
        Player.RankingRecord.Get(rankingId)?.SetExpired();
    }
}
