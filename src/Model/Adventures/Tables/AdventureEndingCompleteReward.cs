namespace Quorvin.Model.Master;

/// A reward for discovering all endings of a journey in time.
[MasterTable("adventure_ending_complete_rewards")]
public class AdventureEndingCompleteReward : MasterRecord
{
    public int adventureId;
    public int availableSeconds; // from the start of the journey; 0 for no limit
    public int adventureRewardSetGroupId;

    public bool HasExpiration => availableSeconds > 0;

    /// Unix seconds.
    public long ExpireAt => Player.Adventure.Current is { } held ? ExpireAtOf(held) : 0;

    public bool IsAvailable(long checkAt) => Player.Adventure.Current is { } held && checkAt < ExpireAtOf(held);

    public long ExpireAtOf(Model.Adventure held) => HasExpiration ? (long)held.startAt + availableSeconds : (long)held.endAt;
}
