/*
 * Manages the player's achievements, matching them by buddyAchievementId and changing the held
 * objects in place.
 */
namespace Quorvin.Model;

public class PlayerBuddyAchievementController : PlayerModelController<PlayerBuddyAchievement>
{
    public List<BuddyAchievement> BuddyAchievements => Data?.buddyAchievements ?? [];

    /// The active achievements of the team.
    public List<BuddyAchievement> BuddyAchievementOrder => BuddyAchievements.FindAll(achievement => achievement.isActive);

    public void SetBuddyAchievementOrder(List<BuddyAchievement> order)
    {
        if (!IsValid()) Log.Error("[PlayerBuddyAchievement] There are no achievements to choose from");
        // The order is the complete choice: a held achievement that it lacks is switched off, and
        // one that the player doesn't hold is ignored.
        foreach (var held in BuddyAchievements) held.isActive = order.Exists(chosen => chosen.buddyAchievementId == held.buddyAchievementId);
    }

    /// Never lowers a rank.
    public void RankUpBuddyAchievement(BuddyAchievement? updated)
    {
        if (updated == null) return;
        // Only the rank is taken over: held 3 and updated 2 stay 3, and isActive keeps its held
        // value.
        if (BuddyAchievements.Find(held => held.buddyAchievementId == updated.buddyAchievementId) is { } known) known.rank = Math.Max(known.rank, updated.rank);
        else BuddyAchievements.Add(updated);
    }

    public void RankUpBuddyAchievements(List<BuddyAchievement>? updatedList) => updatedList?.ForEach(RankUpBuddyAchievement);
}
