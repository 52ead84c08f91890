/*
 * Finds the rows of an achievement's girls through an index that is created once, on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterBuddyAchievementCharacterController : Table<BuddyAchievementCharacter>
{
    RowIndex<int, BuddyAchievementCharacter> Achievements => field ??= new(this, row => row.buddyAchievementId);

    public IReadOnlyList<BuddyAchievementCharacter> GetByAchievementId(int buddyAchievementId) => Achievements.All(buddyAchievementId);
}
