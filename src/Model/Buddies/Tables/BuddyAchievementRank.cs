namespace Quorvin.Model.Master;

[MasterTable("buddy_achievement_ranks")]
public class BuddyAchievementRank : MasterRecord
{
    public int buddyAchievementId;
    public int rank;
    public int skillId;

    public Skill? Skill => Manager.Master.Skill.Get(skillId);
}
