/*
 * Describes the items given after certain numbers of matches. The controller sorts a group by its
 * requirement, and callers can therefore take the last row as the highest one.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_match_times_rewards")]
public class CompetitionMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterCompetitionMatchTimesRewardController : Table<CompetitionMatchTimesReward>
{
    RowIndex<int, CompetitionMatchTimesReward> Groups => field ??= new(this, row => row.groupId);

    /// In the order in which they are reached.
    public List<CompetitionMatchTimesReward> GetByGroupId(int groupId) => [.. Groups.All(groupId).OrderBy(row => row.requireTotalMatchTimes)];
}
