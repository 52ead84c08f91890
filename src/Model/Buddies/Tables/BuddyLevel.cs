/*
 * Pairs each level with its points and finds the row of a level through an index.
 */
namespace Quorvin.Model.Master;

[MasterTable("buddy_levels")]
public class BuddyLevel : MasterRecord
{
    public int level;
    public int point;
}

public class MasterBuddyLevelController : Table<BuddyLevel>
{
    RowIndex<int, BuddyLevel> Levels => field ??= new(this, row => row.level);

    public BuddyLevel? GetByLevel(int level) => Levels.First(level);
}
