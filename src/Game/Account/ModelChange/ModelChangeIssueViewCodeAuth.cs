/*
 * Confirms the mailed code and uploads the settings with one call, the confirmation listed before
 * the update. On success the view receives the time of the copy and turns to Complete. An empty or
 * refused code brings up a dialog that leads back to the address page.
 */
namespace Quorvin.Scene;

/// Takes the mailed code and uploads the first copy of the settings.
public sealed class ModelChangeIssueViewCodeAuth : Component, IModelChangeIssueComponent
{
    [Layout] readonly ModelChangeIssueView view = null!;
    [Layout] readonly TextInput codeField = null!;
    [Layout] readonly Button submitButton = null!;

    string code = "";

    protected override void OnCreated()
    {
        codeField.OnEndEdit(() => code = codeField.Value);
        submitButton.OnOneClick(Submit);
    }

    // A new letter invalidates the previous code.
    public void OnModeEnter() => codeField.Value = code = "";

    void Submit()
    {
        if (code == "")
        {
            ShowAuthCodeInvalidDialog();
            return;
        }
        var update = new TransfersUpdateTask();
        NetworkManager.I.Connect(new(new EmailTokensConfirmTask { Param = { token = code } }, update)
        {
            OnSuccess = () =>
            {
                // Stored before SetViewMode, so that the page entered there finds the new time.
                if (update.Answer?.transfer is { } transfer) view.TransferLastUpdated = transfer.lastUpdatedAt;
                MailNotice.PutAway();
                view.SetViewMode(ModelChangeIssueView.ViewMode.Complete);
                ModelChangeCompletionDialog.Open();
            },
            OnError = error =>
            {
                // An error that has already been shown gets no second dialog.
                if (!error.Shown) ShowAuthCodeInvalidDialog();
            },
        });
    }

    void ShowAuthCodeInvalidDialog() => AccountDialogs.ShowInvalidCode("AuthCodeInvalidIssue", () => view.SetViewMode(ModelChangeIssueView.ViewMode.Input));
}
