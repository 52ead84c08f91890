/*
 * Finds an achievement's row for one rank through an index by both numbers, or null when there is
 * no such row.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("buddy_achievement_ranks")]
public class MasterBuddyAchievementRankController : SOTableController<BuddyAchievementRank, BuddyAchievementRankContainer>
{
    RowIndex<(int, int), BuddyAchievementRank> Ranks => field ??= new(this, row => (row.buddyAchievementId, row.rank));

    public BuddyAchievementRank? Get(int buddyAchievementId, int rank) => Ranks.First((buddyAchievementId, rank));
}
