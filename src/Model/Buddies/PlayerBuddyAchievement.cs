/*
 * Holds the achievements that PlayerBuddyAchievementController reads and changes in place.
 */
namespace Quorvin.Model;

public class PlayerBuddyAchievement
{
    public List<BuddyAchievement> buddyAchievements = [];
}
