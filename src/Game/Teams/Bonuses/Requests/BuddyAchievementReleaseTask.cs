using Quorvin.Model;

namespace Quorvin.Network;

/// Opens the achievements of pairs to the player.
public class BuddyAchievementReleaseTask() : ApiTask<PlayerBuddyAchievement>(Post, "/buddy_achievements/release")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.buddyAchievementReleasedAt = TimeManager.ClientTimeStamp;
        Player.BuddyAchievement.Set(Answer);
    }
}
