/*
 * Sets a new password with the help of the mailed code. The three fields are copied as they are
 * submitted, and the button checks and sends the copies. Success puts the letter away and offers
 * the way back to the page where the new password is used.
 */
namespace Quorvin.Scene;

/// Takes the mailed code and a new password.
public sealed class ModelChangeInputViewPassChange : Component, IModelChangeInputComponent
{
    [Layout] readonly ModelChangeInputView view = null!;
    [Layout] readonly TextInput codeField = null!, newPasswordField = null!, newPassConfirmField = null!;
    [Layout] readonly Button submitButton = null!;
    [Layout] readonly string titleKey = "";

    string code = "", newPassword = "", newPassConfirm = "";

    public string TitleKey => titleKey;

    protected override void OnCreated()
    {
        codeField.OnEndEdit(() => code = codeField.Value);
        newPasswordField.OnEndEdit(() => newPassword = newPasswordField.Normalize());
        // Both passwords are normalized in the same way, so a removed character cannot make them
        // differ.
        newPassConfirmField.OnEndEdit(() => newPassConfirm = newPassConfirmField.Normalize());
        submitButton.OnOneClick(Submit);
    }

    bool ValidateForm()
    {
        // The password comes first: one that breaks the rules or differs from its repetition gives
        // PasswordInvalid, and only with a good pair does a blank code give AuthCodeInvalid.
        string? fault = !newPassword.IsAccountPassword() || newPassword != newPassConfirm ? "PasswordInvalid" : code.IsSpace() ? "AuthCodeInvalid" : null;
        if (fault != null) AccountDialogs.ShowError(Localize.I.Get(fault));
        return fault == null;
    }

    void Submit()
    {
        if (!ValidateForm()) return;
        NetworkManager.I.Connect(new(new ReissueTokensReissueTask { Param = { token = code, password = newPassword, password_confirmation = newPassConfirm } })
        {
            OnSuccess = () =>
            {
                MailNotice.PutAway();
                ModelChangeCommonDialog.Tell(ModelChangeCommonDialog.DialogType.PassChangeComplete,
                    () => view.SetViewMode(ModelChangeInputView.ViewMode.Input));
            },
            OnError = error => AccountDialogs.ShowRefusal(error, Localize.I.Get("PassChangeFailure"), "PassChangeConfirm"),
        });
    }
}
