namespace Quorvin.Model.Master;

/// Rewards that are given together. The server chooses one set of a group.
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

    /// All rewards of the group, regardless of their weight.
    public List<AdventureReward> GetRewards(int groupId) => [.. GetSets(groupId).SelectMany(set => set.Rewards)];

    internal IReadOnlyList<AdventureReward> RewardsOf(int set) => Contents.All(set);
}
