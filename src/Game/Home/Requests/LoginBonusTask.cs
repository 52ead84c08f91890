/*
 * Requests the day's stamp and, only when there is one, drops the held quest data and passes on a
 * long absence and the login count.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Network;

/// Asks for the stamp of the day.
public class LoginBonusTask() : ApiTask<LoginBonus>(Patch, "/login_bonuses")
{
    /// Null when there was nothing today.
    public LoginBonus? LoginBonus => Answer is { HasBonuses: true } bonus ? bonus : null;

    public bool IsReceived => LoginBonus != null;

    protected override void UpdateModel()
    {
        if (LoginBonus is not { } bonus)
        {
            // Without a stamp the user's data is unchanged, so the quests stay.
            UserDataModified = false;
            return;
        }
        Player.Quest.Clear();
        Player.QuestFlag.Clear();
        if (bonus.isLongTimeNoSee) AtFirstAfterLoggedInVoice.SetCharacterVoiceLongAbsence(true);
        MarketingService.SetUserProfile("ログイン_総ログイン日数", bonus.totalLoginBonus?.loginDaysCount ?? 0);
    }
}
