namespace Quorvin.Model.Master;

/// What there may be together. Of a group the server draws one.
[MasterTable("adventure_reward_sets")]
public class AdventureRewardSet : MasterRecord
{
    public int groupId;
    public int weight;

    public IReadOnlyList<AdventureReward> Rewards => Manager.Master.AdventureRewardSet.RewardsOf(id);
}

public class MasterAdventureRewardSetController : Table<AdventureRewardSet>
{
    RowIndex<int, AdventureRewardSet> Groups => field ??= new(this, row => row.groupId);
    RowIndex<int, AdventureReward> Contents => field ??= new(Manager.Master.AdventureReward, row => row.adventureRewardSetId);

    public IReadOnlyList<AdventureRewardSet> GetSets(int groupId) => Groups.All(groupId);

    /// Of all sets of the group, whatever their weight.
    public List<AdventureReward> GetRewards(int groupId) => [.. GetSets(groupId).SelectMany(set => set.Rewards)];

    internal IReadOnlyList<AdventureReward> RewardsOf(int set) => Contents.All(set);
}
