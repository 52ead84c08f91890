using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// The form in which a new player names herself and her school.
public sealed class RegisterPlayerData : Component
{
    const int SchoolNameLengthLimit = 8, UserNameLengthLimit = 10;

    [Layout] readonly TextInput userName = null!, schoolName = null!;
    [Layout] readonly ComboBoxController schoolSuffixes = null!, locals = null!;
    [Layout] readonly Button confirmButton = null!;

    readonly RegisterPlayerDataConfirmDialog.InputData inputData = new();
    Action? onSuccess;

    protected override void OnCreated()
    {
        Bind(userName, name => inputData.userName = name);
        Bind(schoolName, name => inputData.schoolName = name);
        Bind(schoolSuffixes, SharedConstants.I.schoolSuffixes, (text, index) => (inputData.schoolSuffix, inputData.schoolSuffixIndex) = (text, index));
        Bind(locals, [.. Master.Local.ObjectList.Select(row => row.title)], (text, index) => (inputData.localName, inputData.localIndex) = (text, index));
        confirmButton.OnOneClick(Confirm);
    }

    void Bind(TextInput field, Action<string> store) => Own(field.Changes.Subscribe(text =>
    {
        string clean = NgWords.RemoveNgWord(text);
        store(clean);
        if (clean != text) field.Value = clean;
    }));

    static void Bind(ComboBoxController box, List<string> items, Action<string, int> store)
    {
        box.IsInit = true;
        box.Set([.. items.Select(item => item.Trim())]);
        box.OnValueChangedEvent = text => store(text, box.SelectedIndex);
        box.IsInit = false;
    }

    /// Proposes names; the first ones typed on this device before any others.
    public void InitData(Action onSuccess)
    {
        this.onSuccess = onSuccess;
        if (TutorialData.IsTutorialProgress(TutorialProgress.TutorialGatcha)) AudioManager.I.PlayBgm("bgm_017");
        // Text set by the game raises no event.
        userName.Value = inputData.userName = TutorialData.GetUserName() is { Length: > 0 } name ? name : RegisterPlayerDataDefault.GetRandomUserDefaultName();
        schoolName.Value = inputData.schoolName = TutorialData.GetSchoolName() is { Length: > 0 } school ? school : RegisterPlayerDataDefault.GetRandomSchoolDefaultName();
        (schoolSuffixes.SelectedIndex, locals.SelectedIndex) = (TutorialData.GetSchoolSuffixIndex(), 0);
    }

    void Confirm()
    {
        (inputData.userName, inputData.schoolName) = (userName.Value.Trim(), schoolName.Value.Trim());
        if (!Check(inputData.schoolName, SchoolNameLengthLimit, "SchoolName") || !Check(inputData.userName, UserNameLengthLimit, "UserName")) return;
        inputData.OnConfirmButtonClicked = Register;
        TempDataManager.DialogData.data = inputData;
        RegisterPlayerDataConfirmDialog.Open();
    }

    static bool Check(string text, int limit, string field)
    {
        string name = Localize.I.Get(field);
        string? fault = text.Length == 0 ? Localize.I.Format("NoInputError", name)
            : text.Length > limit ? Localize.I.Format("TextOverLimitError", name, limit)
            : NgWords.I.ContainsNgWord(text) ? Localize.I.Format("ContainsNgWordError", name) : null;
        if (fault != null) DialogUtil.showOkDialog(Localize.I.Get("UserStatusChangeErrorTitle"), fault);
        return fault == null;
    }

    void Register()
    {
        Log.Info("[RegisterPlayerData] Register(Update data using UserUpdateTask)");
        NetworkManager.I.Connect(new(new UserUpdateTask(new(inputData.userName, inputData.schoolName, inputData.schoolSuffixIndex, inputData.localIndex)))
        {
            OnSuccess = onSuccess,
            OnError = error =>
            {
                if (error.Shown) return;
                AudioManager.I.PlaySe("se_005");
                DialogUtil.showOkDialog(Localize.I.Get("Error"), error.errorMessage, okButtonText: Localize.I.Get("Confirm"));
            },
        });
    }
}
