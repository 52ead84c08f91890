/*
 * Finds a level's row through an index, or null when it's missing.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyLevelController : Table<BuddyLevel>
{
    RowIndex<int, BuddyLevel> Levels => field ??= new(this, row => row.level);

    public BuddyLevel? GetByLevel(int level) => Levels.First(level);
}
