/*
 * Stores one item of a reward set per row. Rows with the same leagueMatchRewardSetId belong
 * together, and the controller finds them through an index created on first use.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_rewards")]
public class LeagueMatchReward : MasterRecord
{
    public int leagueMatchRewardSetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterLeagueMatchRewardController : Table<LeagueMatchReward>
{
    RowIndex<int, LeagueMatchReward> Sets => field ??= new(this, row => row.leagueMatchRewardSetId);

    public IReadOnlyList<LeagueMatchReward> GetByRewardSetId(int rewardSetId) => Sets.All(rewardSetId);
}
