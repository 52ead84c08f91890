/*
 * Ties one rank of a buddy achievement to a skill by id.
 */
namespace Quorvin.Model.Master;

public class BuddyAchievementRank : MasterRecord
{
    public int buddyAchievementId;
    public int rank;
    public int skillId;
}

public class BuddyAchievementRankContainer : ArrayContainer<BuddyAchievementRank>;
