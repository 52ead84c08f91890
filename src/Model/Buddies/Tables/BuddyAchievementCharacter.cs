/*
 * Links girls to achievements, one row for each link, and finds the rows of an achievement through
 * an index that is created on first use and kept.
 */
namespace Quorvin.Model.Master;

[MasterTable("buddy_achievement_characters")]
public class BuddyAchievementCharacter : MasterRecord
{
    public int buddyAchievementId;
    public int characterProfileId;
}

public class MasterBuddyAchievementCharacterController : Table<BuddyAchievementCharacter>
{
    RowIndex<int, BuddyAchievementCharacter> Achievements => field ??= new(this, row => row.buddyAchievementId);

    public IReadOnlyList<BuddyAchievementCharacter> GetByAchievementId(int buddyAchievementId) => Achievements.All(buddyAchievementId);
}
