using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionMatchTimesRewardController : Table<CompetitionMatchTimesReward>
{
    RowIndex<int, CompetitionMatchTimesReward> Groups => field ??= new(this, row => row.groupId);

    /// In the order in which they are reached.
    public List<CompetitionMatchTimesReward> GetByGroupId(int groupId) => [.. Groups.All(groupId).OrderBy(row => row.requireTotalMatchTimes)];
}
