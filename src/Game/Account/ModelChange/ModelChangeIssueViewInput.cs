/*
 * Collects an address and a password typed twice, and registers them with the server for the move.
 * Finished edits land in three fields; the submit button checks these, a dialog asks for
 * confirmation, and only the answer Do sends EmailTokensTask. Success leads, through a notice, to
 * the CodeAuth mode.
 */
using R3;

namespace Quorvin.Scene;

/// Takes a mail address and a password for the move.
public sealed class ModelChangeIssueViewInput : Component, IModelChangeIssueComponent
{
    [Layout] readonly ModelChangeIssueView view = null!;
    [Layout] readonly TextInput addressField = null!, passwordField = null!, passConfirmField = null!;
    [Layout] readonly Button submitButton = null!;

    /// <summary>
    /// Hold the values as of each field's last finished edit, not its live text.
    /// </summary>
    string address = "", password = "", passConfirm = "";

    protected override void OnCreated()
    {
        addressField.OnEndEdit(() => address = addressField.Value);
        passwordField.OnEndEdit(() => password = passwordField.Normalize());
        passConfirmField.OnEndEdit(() => passConfirm = passConfirmField.Normalize());
        submitButton.OnOneClick(Submit);
    }

    void Submit()
    {
        if (!ValidateForm()) return;
        ModelChangeInputConfirmationDialog.OpenAsObservable(password)
            .Where(answer => answer == ModelChangeInputConfirmationDialog.ReturnType.Do).Subscribe(_ => Register());
    }

    bool ValidateForm()
    {
        // Only the first fault is shown: a bad address hides a bad password. Two passwords that
        // differ count as PasswordInvalid, even if each is acceptable alone.
        string? fault = !address.IsEmailAddress() ? "EmailAddressInvalid"
            : !password.IsAccountPassword() || password != passConfirm ? "PasswordInvalid" : null;
        if (fault != null) AccountDialogs.ShowError(Localize.I.Get(fault));
        return fault == null;
    }

    void Register() => NetworkManager.I.Connect(new(new EmailTokensTask
    {
        Param = { email = address, password = password, password_confirmation = passConfirm },
    })
    {
        OnSuccess = () => AccountDialogs.ShowNotice("TransferCodeInputFinished", "CodeIssueConfirmedBody", "CodeConfirmButton",
            () => view.SetViewMode(ModelChangeIssueView.ViewMode.CodeAuth)),
        OnError = NetworkManager.TellRefusal,
    });
}
