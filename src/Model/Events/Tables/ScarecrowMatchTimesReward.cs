/*
 * Maps the rows of scarecrow_match_times_rewards, each a gift with the number of matches it
 * requires, and finds those of a group.
 */
namespace Quorvin.Model.Master;

[MasterTable("scarecrow_match_times_rewards")]
public class ScarecrowMatchTimesReward : MasterRecord
{
    public int groupId;
    public int requireTotalMatchTimes;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MasterScarecrowMatchTimesRewardController : Table<ScarecrowMatchTimesReward>
{
    /// <summary>
    /// Keyed by group, not by event: events with the same group id share their rewards.
    /// </summary>
    RowIndex<int, ScarecrowMatchTimesReward> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<ScarecrowMatchTimesReward> GetByGroupId(int groupId) => Groups.All(groupId);
}
