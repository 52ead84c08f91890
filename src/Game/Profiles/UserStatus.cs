/*
 * Shows the profile and follows its changes: OnCreated watches Player.User.User, and Show rewrites
 * all the texts when another user arrives. The title button first loads the earned titles and only
 * then opens the dialog to choose one.
 */
namespace Quorvin.Scene;

/// The public profile of the player's school.
public sealed class UserStatus : Component
{
    [Layout] readonly Text userName = null!, userSchoolName = null!, userLocal = null!, userRank = null!, userIdText = null!, loginDayCount = null!,
        coachingPower = null!;
    [Layout] readonly Text sisterSchoolSuccessStance = null!, trophyRoomShowStance = null!;
    [Layout] readonly Button userNameCopyButton = null!, epithetConfigButton = null!;
    [Layout] readonly SupporterDisplay supporter = null!;
    [Layout] readonly EpithetDisplay epithet = null!;

    protected override void OnCreated()
    {
        userNameCopyButton.OnOneClick(() =>
        {
            // Copies the bare digits. The id on screen has group separators, as in 1,234,567,
            // where the clipboard gets 1234567.
            Clipboard.Write($"{Player.User.User?.id}");
            DialogUtil.ShowOkDialog(Localize.I.Get("IdCopyButtonTitle"), Localize.I.Get("IdCopyButtonBody"));
        });
        epithetConfigButton.OnOneClick(ChooseEpithet);
        // While there is no user, the texts stay as they are.
        Watch(() => Player.User.User, user => { if (user != null) Show(user); });
    }

    void Show(User user)
    {
        userName.Value = user.fullName;
        userSchoolName.Value = user.FullSchoolName;
        userLocal.Value = user.Local?.title ?? "";
        // The 0 at the end of the format keeps a digit for zero, which would otherwise give an
        // empty text.
        userRank.Value = $"{user.youthRank:#,0}";
        userIdText.Value = $"{user.id:#,0}";
        loginDayCount.Value = Localize.I.Format("UserProfileLoginDays", user.loginDaysCount);
        coachingPower.Value = $"{user.coachingPower}%";
        // Uses the same keys as the dropdown in ChangeUserStatusMode, so policy 2 reads
        // "UsherPolicy2" in both.
        sisterSchoolSuccessStance.Value = Localize.I.Get($"UsherPolicy{user.usherPolicy}");
        trophyRoomShowStance.Value = Localize.I.Get(user.exhibitionAllow ? "ProfileTrophiesShown" : "ProfileTrophiesHidden");
        supporter.SetSupporterCharacter(user.supportCharacterId);
        epithet.SetEpithet(user.epithetId);
    }

    static void ChooseEpithet()
    {
        // Kept in a variable because the answer is read from the task itself after the request.
        var task = new EpithetTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // The dialog opens only with at least one title; a missing answer and an empty
                // list both lead to the message.
                if (task.Response?.GetEpithets() is { Count: > 0 } owned) EpithetConfigDialog.Open(owned);
                else OkCancelDialog.OpenSimpleDialog(Localize.I.Get("EpithetConfigTitle"), Localize.I.Get("EpithetConfigEmptyMessage"));
            },
        });
    }
}
