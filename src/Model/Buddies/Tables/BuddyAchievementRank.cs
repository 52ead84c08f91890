/*
 * Gives the skill that an achievement has at each rank. The controller finds the row by both
 * numbers and returns null when that exact rank has none.
 */
namespace Quorvin.Model.Master;

[MasterTable("buddy_achievement_ranks")]
public class BuddyAchievementRank : MasterRecord
{
    public int buddyAchievementId;
    public int rank;
    public int skillId;

    public Skill? Skill => Manager.Master.Skill.Get(skillId);
}

public class MasterBuddyAchievementRankController : Table<BuddyAchievementRank>
{
    RowIndex<(int, int), BuddyAchievementRank> Ranks => field ??= new(this, row => (row.buddyAchievementId, row.rank));

    public BuddyAchievementRank? Get(int buddyAchievementId, int rank) => Ranks.First((buddyAchievementId, rank));
}
