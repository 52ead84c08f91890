namespace Quorvin.Model.Master;

[MasterTable("buddy_levels")]
public class BuddyLevel : MasterRecord
{
    public int level;
    public int point;
}
