/*
 * Requests the letter with the deletion code. The button follows the address as it changes. A
 * press checks the address again, asks for confirmation and sends the request, and success leads
 * through a notice to the page for the code.
 */
using R3;

namespace Quorvin.Scene;

/// Takes the address to which the code is mailed.
public sealed class DeleteAccountViewInput : Component
{
    [Layout] readonly DeleteAccountView view = null!;
    [Layout] readonly TextInput addressField = null!;
    [Layout] readonly Button submitButton = null!;

    protected override void OnCreated()
    {
        addressField.SoundWhenPressed();
        // Judges the text that is already in the field, before any change is reported.
        FollowAddress(addressField.Value);
        Own(addressField.Changes.Subscribe(FollowAddress));
        submitButton.OnOneClick(OnSubmit);
    }

    /// <summary>
    /// Null, for a well-formed address, opens the button; otherwise the key gives the reason why it
    /// stays shut.
    /// </summary>
    void FollowAddress(string address) => submitButton.OpenUnless(address.IsEmailAddress() ? null : "AccountEmailFirst");

    void OnSubmit()
    {
        if (!ValidateForm()) return;
        // The address is read from the field when the player confirms, not when the dialog opens.
        OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("DeleteAccountInputConfirmationDialogTitle"),
            description = Localize.I.Get("DeleteAccountInputConfirmationDialogDescription"),
            okButton = new() { text = Localize.I.Get("DeleteAccountInputConfirmationDialogSendCode"),
                color = OkCancelDialog.ButtonColor.Blue, se = Sound.Confirm },
        }).Where(ok => ok)
            .Subscribe(_ => NetworkManager.I.Connect(new(new DeleteAccountTokenIssuanceTask(addressField.Value))
            {
                OnSuccess = OnApiSuccess, OnError = OnApiError,
            }));
    }

    // The address can change between two frames.
    bool ValidateForm()
    {
        if (addressField.Value.IsEmailAddress()) return true;
        AccountDialogs.ShowError(Localize.I.Get("EmailAddressInvalid"));
        return false;
    }

    void OnApiSuccess() => AccountDialogs.ShowNotice("DeleteAccountInputCompleteDialogTitle", "DeleteAccountInputCompleteDialogDescription",
        "DeleteAccountInputCompleteDialogAuthCode", () => view.SetViewMode(DeleteAccountView.ViewMode.CodeAuth));

    /// <summary>
    /// BadInput gets a text that belongs to this page; the other codes go to the general dialog.
    /// </summary>
    static void OnApiError(ErrorResponse error)
    {
        if (error.Code == Reason.BadInput) AccountDialogs.ShowError(Localize.I.Get("DeleteAccountInputErrorDescription"));
        else NetworkManager.ShowApiErrorDialog(error);
    }
}
