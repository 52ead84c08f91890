/*
 * Gives an achievement's skill at one rank, looked up by skillId on each access.
 */
namespace Quorvin.Model.Master;

public class BuddyAchievementRank : MasterRecord
{
    public int buddyAchievementId;
    public int rank;
    public int skillId;

    public Skill? Skill => Manager.Master.Skill.Get(skillId);
}

public class BuddyAchievementRankContainer : ArrayContainer<BuddyAchievementRank>;
