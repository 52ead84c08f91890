/*
 * Finds the match conditions of a challenge by their group, through an index created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterLeagueMatchVipTopChallengeMatchConditionController : Table<LeagueMatchVipTopChallengeMatchCondition>
{
    RowIndex<int, LeagueMatchVipTopChallengeMatchCondition> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<LeagueMatchVipTopChallengeMatchCondition> GetConditionsByGroupId(int groupId) => Groups.All(groupId);
}
