using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("quest_rewards")]
public class MasterQuestRewardController : SOTableController<QuestReward, QuestRewardContainer>
{
    RowIndex<int, QuestReward> Groups => field ??= new(this, reward => reward.groupId);

    public IReadOnlyList<QuestReward> GetRewardsByGroup(int groupId) => Groups.All(groupId);
}
