/*
 * Shows when the copy was last updated, and lets the player renew it or return to the
 * instructions. A renewal sends TransfersUpdateTask, writes the server's answer into the shared
 * view, and then refreshes the text and opens a dialog.
 */
namespace Quorvin.Scene;

/// The move was prepared earlier. Here the player can update the copy of her settings.
public sealed class ModelChangeIssueViewRegistered : Component, IModelChangeIssueComponent
{
    [Layout] readonly ModelChangeIssueView view = null!;
    [Layout] readonly Text lastUpdatedText = null!;
    [Layout] readonly Button registrationButton = null!, updateBackupButton = null!;

    protected override void OnCreated()
    {
        registrationButton.OnOneClick(() => view.SetViewMode(ModelChangeIssueView.ViewMode.Manual));
        updateBackupButton.OnOneClick(RequestUpdateBackup);
    }

    public void OnModeEnter() => lastUpdatedText.Value = view.LastUpdatedText;

    void RequestUpdateBackup()
    {
        var update = new TransfersUpdateTask();
        NetworkManager.I.Connect(new(update)
        {
            OnSuccess = () =>
            {
                Log.Info("The code for moving house is here");
                // The view is updated first because LastUpdatedText is read from it just after. A
                // time of 0 makes TransferAvailable false; an answer without a transfer leaves
                // both values as they were.
                if (update.Answer?.transfer is { } transfer)
                    (view.TransferLastUpdated, view.TransferAvailable) = (transfer.lastUpdatedAt, transfer.lastUpdatedAt > 0);
                lastUpdatedText.Value = view.LastUpdatedText;
                ShowUpdated();
            },
            OnError = NetworkManager.TellRefusal,
        });
    }

    static void ShowUpdated() =>
        DialogUtil.ShowOkDialog(Localize.I.Get("ModelChangeBackupUpdatedTitle"), Localize.I.Get("ModelChangeBackupUpdatedBody"));
}
