namespace Quorvin.Model.Master;

/// An answer that the player can give at an event of the journey.
[MasterTable("adventure_square_event_choices")]
public class AdventureSquareEventChoice : MasterRecord
{
    const int Seldom = 10;      // of a hundred

    public int adventureSquareContentId;
    public int choice; // its number in the skit; 0 counts when the skit asks nothing
    public int requirePoint;
    public int adventureRewardSetGroupId;

    /// One of these is what it brings, unless there is a surprise.
    public List<AdventureReward> UsualRewards
    {
        get
        {
            var sets = Manager.Master.AdventureRewardSet.GetSets(adventureRewardSetGroupId);
            int all = sets.Sum(set => set.weight);
            return [.. sets.Where(set => set.weight * 100 > all * Seldom).SelectMany(set => set.Rewards)];
        }
    }
}
