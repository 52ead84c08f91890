using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The form in which a new player enters her own name and that of her school.
public sealed class RegisterPlayerData : Component
{
    const int NameCount = 30;

    /// Long enough to read what comes next.
    const float SecondsOfThanks = 2;

    [Layout] readonly NameField userName = null!, schoolName = null!;
    [Layout] readonly ComboBoxSchoolSuffix schoolSuffixes = null!;
    [Layout] readonly ComboBoxLocal locals = null!;
    [Layout] readonly Button confirmButton = null!;
    [Layout] readonly Text lead = null!;

    Action? onSuccess;

    protected override void OnCreated() => confirmButton.OnOneClick(Confirm);

    /// Fills in the previous names. At first these are a random name for her, and the school's name
    /// in the first match. From now on the names are saved on this device.
    public void InitData(Action onSuccess)
    {
        this.onSuccess = onSuccess;
        if (TutorialData.IsTutorialProgress(TutorialProgress.TutorialGatcha)) AudioManager.I.PlayBgm("bgm_017");
        userName.Name = TutorialData.GetUserName() is { Length: > 0 } name ? name : Localize.I.Get($"DefaultUserName{World.Random.Next(NameCount) + 1:d2}");
        schoolName.Name = TutorialData.GetSchoolName() is { Length: > 0 } school ? school : Player.User.User?.schoolName ?? "";
        (schoolSuffixes.SelectedIndex, locals.SelectedIndex) = (TutorialData.GetSchoolSuffixIndex(), TutorialData.GetLocalIndex());
        Watch(() => (User: userName.Name, School: schoolName.Name, Suffix: schoolSuffixes.SelectedIndex, Local: locals.SelectedIndex),
            input => TutorialData.SetUserInformationInput(input.User, input.School, input.Suffix, input.Local));
        World.Focus.Set(userName.Get<TextInput>(), byKeyboard: true);       // so that the player can type her name at once
        Log.Info("At naming");
    }

    void Confirm()
    {
        if (!schoolName.ValidateText(Player.User.User?.schoolName ?? "") || !userName.ValidateText()) return;
        NetworkManager.I.Connect(new(new UserUpdateTask(new(userName.Name, schoolName.Name, schoolSuffixes.SelectedIndex, locals.SelectedIndex)))
        {
            OnSuccess = () =>
            {
                lead.Value = Localize.I.Get("NamingThanks");
                confirmButton.Interactable = false;
                After(SecondsOfThanks, () => onSuccess?.Invoke());
            },
            OnError = error =>
            {
                if (error.Shown) return;
                DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage, okButtonText: Localize.I.Get("Confirm"));
            },
        });
    }
}
