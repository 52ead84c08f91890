namespace Quorvin.Model;

/// The item is a reward of the current ranking.
public class RankingRoute
{
    public int rankingId;
    public int endAt; // Unix seconds
    public int totalPoint;
    public List<int> requireTotalPoints = [];
    public bool existsDropReward;
    public bool existsRankReward;

    public bool ExistsPointReward() => requireTotalPoints.Exists(required => required > totalPoint);

    public bool IsExpired() => TimeManager.ClientTimeStamp >= endAt;
}
