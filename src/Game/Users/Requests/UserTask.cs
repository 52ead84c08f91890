/*
 * Loads and stores the account, then passes the user's id to AuthUtil and the balances, rank and
 * platform to the marketing service.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The player's own account.
public class UserTask() : ApiTask<PlayerUser>(Get, "/user")
{
    protected override void UpdateModel()
    {
        Player.User.Set(Answer);
        // Without a user there is no id to keep and nothing to report.
        if (Answer?.user is not { } user) return;
        AuthUtil.SetUserId($"{user.id}");
        Report(user);
    }

    static void Report(User user)
    {
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.StarCount, user.freeStar + user.purchasedStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.FreeStarCount, user.freeStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.PurchasedStarCount, user.purchasedStar);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.YouthRank, user.youthRank);
        // Capped at the int maximum, so 2,147,483,648 is reported as 2,147,483,647.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.PocketMoney, Math.Min(user.pocketMoney, int.MaxValue));
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.Platform, DeviceInfo.Instance.Platform());
    }
}
