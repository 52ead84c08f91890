using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The form in which a new player names herself and her school.
public sealed class RegisterPlayerData : Component
{
    const int NameCount = 30;

    /// To read where the way leads.
    const float SecondsOfThanks = 2;

    [Layout] readonly NameField userName = null!, schoolName = null!;
    [Layout] readonly ComboBoxSchoolSuffix schoolSuffixes = null!;
    [Layout] readonly ComboBoxLocal locals = null!;
    [Layout] readonly Button confirmButton = null!;
    [Layout] readonly Text lead = null!;

    Action? onSuccess;

    protected override void OnCreated() => confirmButton.OnOneClick(Confirm);

    /// Proposes the names that stood here before; at first any for her, and the one under which the school has just played.
    /// From now on this device keeps what stands here.
    public void InitData(Action onSuccess)
    {
        this.onSuccess = onSuccess;
        if (TutorialData.IsTutorialProgress(TutorialProgress.TutorialGatcha)) AudioManager.I.PlayBgm("bgm_017");
        userName.Name = TutorialData.GetUserName() is { Length: > 0 } name ? name : Localize.I.Get($"DefaultUserName{World.Random.Next(NameCount) + 1:d2}");
        schoolName.Name = TutorialData.GetSchoolName() is { Length: > 0 } school ? school : Player.User.User?.schoolName ?? "";
        (schoolSuffixes.SelectedIndex, locals.SelectedIndex) = (TutorialData.GetSchoolSuffixIndex(), TutorialData.GetLocalIndex());
        Watch(() => (User: userName.Name, School: schoolName.Name, Suffix: schoolSuffixes.SelectedIndex, Local: locals.SelectedIndex),
            input => TutorialData.SetUserInformationInput(input.User, input.School, input.Suffix, input.Local));
        World.Focus.Set(userName.Get<TextInput>(), byKeyboard: true);       // whoever types at once names herself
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
