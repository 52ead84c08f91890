/*
 * Fetches the unlocked tactics, replaces the held ones, and reports their count to the marketing
 * profile, as 0 without an answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The tactics that the player has opened.
public class TacticsTask() : ApiTask<PlayerUnlockTactics>(Get, "/tactics")
{
    protected override void UpdateModel()
    {
        Player.UnlockTactics.Set(Answer);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.UnlockedTacticCount, Answer?.unlockTacticNodeIds.Count ?? 0);
    }
}
