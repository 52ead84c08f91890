/*
 * Maps the rows of ranking_point_rewards, each a gift with the total points it requires, and finds
 * those of a ranking.
 */
namespace Quorvin.Model.Master;

[MasterTable("ranking_point_rewards")]
public class RankingPointReward : MasterRecord
{
    public string title = "";
    public int rankingId;
    public int requireTotalRankingPoint;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class MasterRankingPointRewardController : Table<RankingPointReward>
{
    /// <summary>
    /// Created at the first lookup and reused by later ones.
    /// </summary>
    RowIndex<int, RankingPointReward> Rankings => field ??= new(this, row => row.rankingId);

    public IReadOnlyList<RankingPointReward> GetByRankingId(int rankingId) => Rankings.All(rankingId);
}
