namespace Quorvin.Model.Master;

/// An answer of the player at an event on a journey.
[MasterTable("adventure_square_event_choices")]
public class AdventureSquareEventChoice : MasterRecord
{
    const int Seldom = 10;      // in percent

    public int adventureSquareContentId;
    public int choice; // its number in the skit; 0 is used when the skit has no question
    public int requirePoint;
    public int adventureRewardSetGroupId;

    /// One of these sets is given, unless there is a rare one.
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
