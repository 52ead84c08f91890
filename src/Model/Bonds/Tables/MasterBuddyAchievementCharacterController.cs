/*
 * Finds the girls' rows of an achievement through an index by buddyAchievementId, which is created
 * on first use and then kept.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("buddy_achievement_characters")]
public class MasterBuddyAchievementCharacterController : SOTableController<BuddyAchievementCharacter, BuddyAchievementCharacterContainer>
{
    RowIndex<int, BuddyAchievementCharacter> Achievements => field ??= new(this, row => row.buddyAchievementId);

    public IReadOnlyList<BuddyAchievementCharacter> GetByAchievementId(int buddyAchievementId) => Achievements.All(buddyAchievementId);
}
