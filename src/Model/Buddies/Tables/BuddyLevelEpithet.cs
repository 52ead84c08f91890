namespace Quorvin.Model.Master;

[MasterTable("buddy_level_epithets")]
public class BuddyLevelEpithet : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int epithetId;
}
