namespace Quorvin.Model.Master;

[MasterTable("practice_reward_groups")]
public class PracticeRewardGroup : MasterRecord
{
    public int localId;
    public int weight;
    public int drawNum;
    public int groupId;
}

public class MasterPracticeRewardGroupController : Table<PracticeRewardGroup>
{
    /// The possible rewards for a practice at a school of that region, without duplicates.
    public IEnumerable<Participation.Reward> GetExpectationListByLocationId(int locationId) => ObjectList.Where(group => group.localId == locationId)
        .SelectMany(group => Manager.Master.PracticeReward.Where(reward => reward.groupId == group.groupId))
        .DistinctBy(reward => (reward.giftableType, reward.giftableId)).Select(reward => reward.ToReward());
}
