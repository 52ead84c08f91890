/*
 * Assigns epithets to pairs of girls at certain levels and finds them by the full key.
 */
namespace Quorvin.Model.Master;

[MasterTable("buddy_level_epithets")]
public class BuddyLevelEpithet : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int epithetId;
}

public class MasterBuddyLevelEpithetController : Table<BuddyLevelEpithet>
{
    /// <summary>
    /// The level is part of the key, so a row for level 5 isn't found with level 6.
    /// </summary>
    RowIndex<(int, int, int), BuddyLevelEpithet> Pairs => field ??= new(this, row => (row.primaryProfileId, row.secondaryProfileId, row.level));

    /// The girl with the smaller id has to be first.
    public BuddyLevelEpithet? GetByProfileId(int primaryId, int secondaryId, int level) => Pairs.First((primaryId, secondaryId, level));
}
