/*
 * Finds the requirements of a rank through an index by group and rank, or null when no row has
 * both.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("buddy_achievement_growth_curves")]
public class MasterBuddyAchievementGrowthCurveController : SOTableController<BuddyAchievementGrowthCurve, BuddyAchievementGrowthCurveContainer>
{
    RowIndex<(int, int), BuddyAchievementGrowthCurve> Ranks => field ??= new(this, row => (row.groupId, row.rank));

    public BuddyAchievementGrowthCurve? Get(int groupId, int rank) => Ranks.First((groupId, rank));
}
