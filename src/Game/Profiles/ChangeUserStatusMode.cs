/*
 * Copies the player's profile into input fields and sends them back in one UserUpdateTask when OK
 * is clicked. SetInputCurrent serves as the first fill and as the cancel action. Choosing a
 * supporter leaves the form for the picker through ChangeViewMode and returns with the new id in
 * supportCharacterId, which waits there until Save sends it.
 */
namespace Quorvin.Scene;

/// The form in which the player edits her school's public profile.
public sealed class ChangeUserStatusMode : Component
{
    /// <summary>
    /// The policies are numbered 0 to 3. The number is the index in the dropdown, the value of
    /// usherPolicy and the end of the text key, so the options must stay in this order.
    /// </summary>
    const int Policies = 4;

    ulong supportCharacterId;       // 0 until the player chooses another one

    [Layout] readonly NameField userName = null!, schoolName = null!;
    [Layout] readonly ComboBoxSchoolSuffix schoolSuffixes = null!;
    [Layout] readonly ComboBoxLocal locals = null!;
    [Layout] readonly SceneObject localChangeBlocker = null!;
    [Layout] readonly SupporterDisplay supporter = null!;
    [Layout] readonly Button supporterButton = null!, okButton = null!, cancelButton = null!;
    [Layout] readonly DropDown sisterSchoolSuccessStanceDropdown = null!;
    [Layout] readonly Toggle trophyRoomShowStanceCheckbox = null!;
    [Layout] readonly SelectCharacterRectangleWithPositionTab picker = null!;

    public Action<ClubRoomScene.ViewMode>? ChangeViewMode { get; set; }

    protected override void OnCreated()
    {
        sisterSchoolSuccessStanceDropdown.Options = [.. Enumerable.Range(0, Policies).Select(policy => Localize.I.Get($"UsherPolicy{policy}"))];
        okButton.OnOneClick(Save);
        cancelButton.OnOneClick(SetInputCurrent);
        supporterButton.OnOneClick(SelectSupporterCharacter);
    }

    // Fills the form, no matter how it was opened.
    protected override void OnStarted() => SetInputCurrent();

    /// Discards unsaved changes.
    public void SetInputCurrent()
    {
        // Until the user is loaded, the fields stay as they are.
        if (Player.User.User is not { } user) return;
        (userName.Name, schoolName.Name) = (user.fullName, user.schoolName);
        (schoolSuffixes.SelectedIndex, locals.SelectLocal) = (user.schoolSuffix, user.Local);
        sisterSchoolSuccessStanceDropdown.Value = user.usherPolicy;
        trophyRoomShowStanceCheckbox.IsOn = user.exhibitionAllow;
        // The region is blocked while the player is entered in the current competition; without a
        // competition the pattern fails and the blocker is hidden.
        localChangeBlocker.Active = Player.Competition.CurrentCompetition is { Entered: true };
        // The display shows the saved supporter, but the field goes back to 0, so Save sends an id
        // only after a new choice.
        supportCharacterId = 0;
        supporter.SetSupporterCharacter(user.supportCharacterId);
    }

    void SelectSupporterCharacter()
    {
        ChangeViewMode?.Invoke(ClubRoomScene.ViewMode.SelectSupporterCharacter);
        picker.Show(Player.Character.Characters, "UserProfileSelectSupportCharacterInformation", chosen =>
        {
            // Stores the id for Save and shows it at once. The switch back below doesn't refill
            // the form, so this choice and the typed names survive.
            supporter.SetSupporterCharacter(supportCharacterId = chosen.Id);
            ChangeViewMode?.Invoke(ClubRoomScene.ViewMode.ChangeStatus);
        });
    }

    void Save()
    {
        var user = Player.User.User!;
        // The school name is checked first, and a failure skips the second check, so the player
        // gets one dialog at a time.
        if (!schoolName.ValidateText(user.schoolName) || !userName.ValidateText(user.fullName)) return;
        Log.Info($"[Change] {userName.Name} {schoolName.Name}");
        Log.Info($"[Change] {schoolSuffixes.SelectedValue} {locals.SelectedValue}");
        NetworkManager.I.Connect(new(new UserUpdateTask(new(user, userName.Name, schoolName.Name, schoolSuffixes.SelectedIndex, locals.SelectedIndex,
            trophyRoomShowStanceCheckbox.IsOn, supportCharacterId, sisterSchoolSuccessStanceDropdown.Value)))
        {
            OnSuccess = () => DialogUtil.ShowOkDialog(Localize.I.Get("UserStatusChangeSuccessHeader"), Localize.I.Get("UserStatusChangeDone")),
            OnError = error =>
            {
                // The player has seen this error already, so a second dialog is left out.
                if (error.Shown) return;
                DialogUtil.ShowRefusal(Localize.I.Get("UserStatusChangeErrorTitle"), error.errorMessage);
            },
        });
    }
}
