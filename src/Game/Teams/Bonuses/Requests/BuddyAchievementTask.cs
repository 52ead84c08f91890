using Quorvin.Model;

namespace Quorvin.Network;

/// What the player's pairs have achieved.
public class BuddyAchievementTask() : ApiTask<PlayerBuddyAchievement>(Get, "/buddy_achievements")
{
    protected override void UpdateModel() => Player.BuddyAchievement.Set(Answer);
}
