/*
 * Finds the row of exactly this level through an index, or null without one.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("buddy_levels")]
public class MasterBuddyLevelController : SOTableController<BuddyLevel, BuddyLevelContainer>
{
    RowIndex<int, BuddyLevel> Levels => field ??= new(this, row => row.level);

    public BuddyLevel? GetByLevel(int level) => Levels.First(level);
}
