namespace Quorvin.Model.Master;

/// An answer that the player can give at an event of the journey.
[MasterTable("adventure_square_event_choices")]
public class AdventureSquareEventChoice : MasterRecord
{
    public int adventureSquareContentId;
    public int choice; // its number in the skit; 0 counts when the skit asks nothing
    public int requirePoint;
    public int adventureRewardSetGroupId;
}
