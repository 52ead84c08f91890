/*
 * Finds the epithet of a pair at exactly one level; ids in the wrong order or another level miss
 * the row.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyLevelEpithetController : Table<BuddyLevelEpithet>
{
    RowIndex<(int, int, int), BuddyLevelEpithet> Pairs => field ??= new(this, row => (row.primaryProfileId, row.secondaryProfileId, row.level));

    /// The girl with the smaller id comes first.
    public BuddyLevelEpithet? GetByProfileId(int primaryId, int secondaryId, int level) => Pairs.First((primaryId, secondaryId, level));
}
