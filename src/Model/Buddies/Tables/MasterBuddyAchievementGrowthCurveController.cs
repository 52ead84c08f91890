/*
 * Finds the growth requirements for a group and rank, or null when no row has that pair.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyAchievementGrowthCurveController : Table<BuddyAchievementGrowthCurve>
{
    RowIndex<(int, int), BuddyAchievementGrowthCurve> Ranks => field ??= new(this, row => (row.groupId, row.rank));

    public BuddyAchievementGrowthCurve? Get(int groupId, int rank) => Ranks.First((groupId, rank));
}
