/*
 * Finds the match count rewards of a group through an index by group id, created at the first
 * lookup and then reused.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterScarecrowMatchTimesRewardController : Table<ScarecrowMatchTimesReward>
{
    RowIndex<int, ScarecrowMatchTimesReward> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<ScarecrowMatchTimesReward> GetByGroupId(int groupId) => Groups.All(groupId);
}
