/*
 * Sends the mailed code to the server and, once the server accepts it, erases the local data and
 * turns to the last page. A press of the button passes a check for an empty field, then a
 * confirmation dialog, then the request. A wrong code leads back to the address page, where a new
 * one can be requested.
 */
using System.Collections;
using R3;

namespace Quorvin.Scene;

/// Takes the mailed code and deletes the account.
public sealed class DeleteAccountViewCodeAuth : Component
{
    [Layout] readonly DeleteAccountView view = null!;
    [Layout] readonly TextInput codeField = null!;
    [Layout] readonly Toggle checkBox = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        codeField.SoundWhenPressed();
        // Sets the button from the toggle's present state, so that it is right before the first
        // change.
        Agree(checkBox.IsOn);
        Own(checkBox.Changes.Subscribe(Agree));
        submitButton.OnOneClick(OnSubmit);
    }

    // A new letter invalidates the previous code.
    protected override void OnEnabled() => codeField.Value = "";

    void Agree(bool agreed) => submitButton.OpenUnless(agreed ? null : "AccountAgreeFirst");

    void OnSubmit()
    {
        // Catches only an empty field; whether a code is right is known from the server's answer.
        if (codeField.Value == "") InvalidCodeErrorDialog();
        else OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("DeleteAccountAuthFinalConfirmationTitle"),
            description = Localize.I.Get("DeleteAccountAuthFinalConfirmationDescription"),
            okButton = OkCancelDialog.ButtonParameter.Ok(),
        }).Where(ok => ok).Subscribe(_ => OnSubmit2nd());
    }

    // This step goes on without this screen: once the server has agreed, nothing may remain on the device.
    void OnSubmit2nd() =>
        NetworkManager.I.Connect(new(new DeleteAccountTask(codeField.Value)) { OnSuccess = () => World.Sequences.Run(Erase()), OnError = OnApiError });

    IEnumerator Erase()
    {
        MailNotice.PutAway();
        yield return DeleteAccount.Process();
        // The player may have left while the data was being erased, and then there is no page to
        // turn.
        if (view.Alive()) view.SetViewMode(DeleteAccountView.ViewMode.Complete);
    }

    void OnApiError(ErrorResponse error)
    {
        if (error.Code == Reason.WrongCode) InvalidCodeErrorDialog();
        else NetworkManager.ShowApiErrorDialog(error);
    }

    void InvalidCodeErrorDialog() =>
        AccountDialogs.ShowInvalidCode("DeleteAccountAuthErrorDescription", () => view.SetViewMode(DeleteAccountView.ViewMode.Input));
}
