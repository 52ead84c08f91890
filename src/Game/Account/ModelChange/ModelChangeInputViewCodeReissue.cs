/*
 * Has a code mailed to the address that the player enters. The address is copied when the field is
 * submitted, checked when the button is pressed, and then sent. On success a dialog offers the
 * page for the code and the new password; a player who already has a code can go there directly.
 */
namespace Quorvin.Scene;

/// For players who have forgotten the password: mails a code to the registered address.
public sealed class ModelChangeInputViewCodeReissue : Component, IModelChangeInputComponent
{
    [Layout] readonly ModelChangeInputView view = null!;
    [Layout] readonly TextInput addressField = null!;
    [Layout] readonly Button submitButton = null!, codeInputButton = null!, returnInputButton = null!;
    [Layout] readonly string titleKey = "";

    string address = "";

    public string TitleKey => titleKey;

    protected override void OnCreated()
    {
        // Validation and request read this copy and not the field, so text counts only once it has
        // been submitted.
        addressField.OnEndEdit(() => address = addressField.Value);
        codeInputButton.OnOneClick(() => view.SetViewMode(ModelChangeInputView.ViewMode.PassChange));
        returnInputButton.OnOneClick(() => view.SetViewMode(ModelChangeInputView.ViewMode.Input));
        submitButton.OnOneClick(Submit);
    }

    bool ValidateForm()
    {
        if (address.IsEmailAddress()) return true;
        AccountDialogs.ShowError(Localize.I.Get("EmailAddressInvalid"));
        return false;
    }

    void Submit()
    {
        if (!ValidateForm()) return;
        NetworkManager.I.Connect(new(new ReissueTokensTask { Param = { email = address } })
        {
            OnSuccess = () => ModelChangeCommonDialog.Tell(ModelChangeCommonDialog.DialogType.CodeReIssueComplete,
                () => view.SetViewMode(ModelChangeInputView.ViewMode.PassChange)),
            OnError = error => AccountDialogs.ShowRefusal(error, Localize.I.Get("MailSendFailure")),
        });
    }
}
