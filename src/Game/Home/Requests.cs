/*
 * Requests of the home and title screens, which carry their results into Player. The loading tasks
 * store the answer as it came. The choosing tasks send the values from their constructor and write
 * the same values into the held home data, so the screen follows without loading it again.
 * LoginBonusTask instead drops held quest data, but only when there was a stamp.
 */
namespace Quorvin.Network;

/// Chooses the girl who greets the player on the home screen.
public class HomeCharacterTask(ulong id) : ApiTask(Put, "/user/home_character")
{
    protected override void PrepareRequest() => AddRequestBody("playerHomeCharacterId", id);

    /// <summary>
    /// The answer isn't read: UpdateModel needs only the id that was sent.
    /// </summary>
    protected override bool Parse() => true;

    protected override void UpdateModel()
    {
        // Without loaded home data there is nothing to update, and the choice isn't kept here.
        if (Player.Mypage.Data is not { mypage: { } mypage } held) return;
        mypage.playerHomeCharacterId = id;
        // This is the object already held, changed in place, so the notification is forced.
        Player.Mypage.Set(held, forceNotify: true);
    }
}

/// Claims the stamp of the day.
public class LoginBonusTask() : ApiTask<LoginBonus>(Patch, "/login_bonuses")
{
    /// Null when there is none today.
    public LoginBonus? LoginBonus => Answer is { HasBonuses: true } bonus ? bonus : null;

    public bool IsReceived => LoginBonus != null;

    protected override void UpdateModel()
    {
        if (LoginBonus is not { } bonus)
        {
            // No stamp means that nothing of the user's changed; leaving here also keeps the held
            // quests.
            UserDataModified = false;
            return;
        }
        Player.Quest.Clear();
        Player.QuestFlag.Clear();
        if (bonus.isLongTimeNoSee) AtFirstAfterLoggedInVoice.SetCharacterVoiceLongAbsence(true);
        // A bonus without a total part is reported as 0 days.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.LoginDaysCount, bonus.totalLoginBonus?.loginDaysCount ?? 0);
    }
}

public class MypageBannerTask() : ApiTask<PlayerMypageBanner>(Get, "/mypage_banners")
{
    protected override void UpdateModel() => Player.MypageBanner.Set(Answer);
}

/// Loads the player's data for the home screen.
public class MypageTask() : ApiTask<PlayerMypage>(Get, "/mypage")
{
    protected override void UpdateModel() => Player.Mypage.Set(Answer);
}

/// Chooses the player's partner.
/// <param name="playerTrustedCharacterId">Null when a girl is chosen regardless of her cards.</param>
public class MypageUpdateTask(ulong? playerTrustedCharacterId, int playerTrustedCharacterProfileId) : ApiTask(Put, "/mypage")
{
    /// <summary>
    /// A null card id stays in the body under its key, whereas UpdateModel holds it as 0.
    /// </summary>
    protected override void PrepareRequest() => AddRequestBody("mypage", new Dictionary<string, object?>
    {
        ["playerTrustedCharacterId"] = playerTrustedCharacterId,
        ["playerTrustedCharacterProfileId"] = playerTrustedCharacterProfileId,
    });

    protected override void UpdateModel()
    {
        if (Player.Mypage.Data is { mypage: { } mypage } held)
        {
            (mypage.playerTrustedCharacterId, mypage.playerTrustedCharacterProfileId) = (playerTrustedCharacterId ?? 0, playerTrustedCharacterProfileId);
            Player.Mypage.Set(held, forceNotify: true);
        }
        // Reported even when no home data is held.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.MypageCharacter, playerTrustedCharacterProfileId);
    }
}

/// Loads the announcements for the title.
public class TitleTask() : ApiTask<TitleModel>(Get, "/title")
{
    protected override bool RequireAuthDefault => false;

    protected override void UpdateModel() => Player.TitleBanner.Set(Answer, forceNotify: false);
}
