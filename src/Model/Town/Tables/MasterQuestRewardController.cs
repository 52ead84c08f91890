/*
 * Finds the rewards that share a group id through an index created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterQuestRewardController : Table<QuestReward>
{
    RowIndex<int, QuestReward> Groups => field ??= new(this, reward => reward.groupId);

    public IReadOnlyList<QuestReward> GetRewardsByGroup(int groupId) => Groups.All(groupId);
}
