/*
 * Finds the row of an achievement at exactly this rank, or null when there is none.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyAchievementRankController : Table<BuddyAchievementRank>
{
    RowIndex<(int, int), BuddyAchievementRank> Ranks => field ??= new(this, row => (row.buddyAchievementId, row.rank));

    public BuddyAchievementRank? Get(int buddyAchievementId, int rank) => Ranks.First((buddyAchievementId, rank));
}
