/*
 * Sends the ids of the chosen achievements in the order of the list, and then makes that same list
 * the local order, since the request has no typed answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Chooses the achievements that count.
public class BuddyAchievementSetTask(List<BuddyAchievement> buddyAchievements) : ApiTask(Put, "/buddy_achievements/set")
{
    protected override void PrepareRequest() => AddRequestBody("buddyAchievementIds", buddyAchievements.Select(achievement => achievement.buddyAchievementId));

    protected override void UpdateModel() => Player.BuddyAchievement.SetBuddyAchievementOrder(buddyAchievements);
}
