/*
 * Moves an account to this device in two requests. The first only finds out whose school it is;
 * after the player has confirmed that in a dialog, the second carries out the transfer with the
 * same address and password. Arrive then switches the account, logs in and loads its data, and
 * ProcessMigration imports the settings that came with it.
 */
using Quorvin.Migration;
using Quorvin.Model.Auth;
using R3;

namespace Quorvin.Scene;

/// Takes address and password, and brings the school that belongs to them to this device.
public sealed class ModelChangeInputViewInput : Component, IModelChangeInputComponent
{
    static readonly List<Reason> HandlingErrorCodes = [Reason.WrongPassword, Reason.OldRegistration, Reason.UnknownAccount];

    [Layout] readonly ModelChangeInputView view = null!;
    [Layout] readonly TextInput addressField = null!, passwordField = null!;
    [Layout] readonly Button submitButton = null!, codeReissueButton = null!;
    [Layout] readonly string titleKey = "";

    string address = "", password = "";

    public string TitleKey => titleKey;

    protected override void OnCreated()
    {
        addressField.OnEndEdit(() => address = addressField.Value);
        // Normalize also writes the cleaned text back to the field, so the player sees what will
        // be sent.
        passwordField.OnEndEdit(() => password = passwordField.Normalize());
        codeReissueButton.OnOneClick(() => view.SetViewMode(ModelChangeInputView.ViewMode.CodeReissue));
        submitButton.OnOneClick(Transfer);
    }

    bool ValidateForm()
    {
        // The address is judged first, so when both are wrong only EmailAddressInvalid is shown.
        string? fault = !address.IsEmailAddress() ? "EmailAddressInvalid" : !password.IsAccountPassword() ? "PasswordInvalid" : null;
        if (fault != null) AccountDialogs.ShowError(Localize.I.Get(fault));
        return fault == null;
    }

    void Transfer()
    {
        if (!ValidateForm()) return;
        // Kept in a variable because its Model is read once the answer has come.
        var check = new PretransferTask { Param = { email = address, password = password } };
        NetworkManager.I.Connect(new(check)
        {
            OnSuccess = () => DoTransfer(check.Model),
            OnError = NetworkManager.TellRefusal,
        });
    }

    void DoTransfer(PretransferResponse? model)
    {
        if (model == null) return;
        // Cancel, which the back key gives too, ends here, before the request that moves the
        // school.
        ModelChangeConfirmDialog.OpenAsObservable(model).Where(answer => answer == ModelChangeConfirmDialog.ReturnType.Do).Subscribe(_ =>
        {
            var transfer = new TransfersEmailTask { Param = { email = address, password = password } };
            NetworkManager.I.Connect(new(transfer)
            {
                OnSuccess = () => Arrive(transfer.Model!),
                OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
            });
        });
    }

    // From here on the school belongs to this device, even if a later request fails.
    static void Arrive(TransfersResponse school)
    {
        try
        {
            AccountChange.To(school);
            var action = new TransfersActionTask();
            // If these requests fail, the player still gets the success texts, because the school
            // has already arrived.
            NetworkManager.I.Connect(new(new LoginTask(), new GetTutorialProgressTask(), new UserTask(), action)
            {
                OnSuccess = () => ProcessMigration(action.Answer),
                OnError = _ => AccountChange.End("DataTakeoverConfirm", "DataTakeoverSuccess", clear: true),
            });
        }
        catch (Exception e)
        {
            // Reached when the switch or the start of the requests throws; a refusal by the server
            // goes to OnError instead.
            Log.Error($"[ModelChange] {e.Message}");
            AccountChange.End("Error", "DataTakeoverFailure", clear: false);
        }
    }

    static void ProcessMigration(TransferActionResponse? response)
    {
        string? preference = response?.transfer?.preference;
        // Null or empty means there is nothing to import and counts as done. Only an import that
        // returns false leads to the failure texts, and then clear is false as well.
        bool done = string.IsNullOrEmpty(preference) || PreferenceMigrator.Import(preference);
        AccountChange.End(done ? "DataTakeoverConfirm" : "Error", done ? "DataTakeoverSuccess" : "DataTakeoverFailure", clear: done);
    }
}
