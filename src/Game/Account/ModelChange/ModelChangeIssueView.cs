/*
 * Leads through the registration of an address for the move. On start it asks the server, behind a
 * loading screen, whether a copy of the settings exists, and opens Registered if so and Manual if
 * not. After that SetViewMode changes the page and tells the new one that it has been entered. The
 * state of the copy is kept here, and the code page updates its time after an upload.
 */
using System.Collections;
using System.Globalization;

namespace Quorvin.Scene;

/// Shows one page of the registration at a time.
public sealed class ModelChangeIssueView : Component
{
    public enum ViewMode { Input, CodeAuth, Manual, Complete, Registered }

    const string BackupDateTimeFormat = "yyyy/MM/dd HH:mm";

    [Layout] readonly ModelChangeIssueViewInput inputView = null!;
    [Layout] readonly ModelChangeIssueViewCodeAuth codeAuthView = null!;
    [Layout] readonly ModelChangeIssueViewManual manualView = null!;
    [Layout] readonly ModelChangeIssueViewComplete completeView = null!;
    [Layout] readonly ModelChangeIssueViewRegistered registeredView = null!;

    /// <summary>
    /// Begins as Manual, so the scene lets the player leave without a question while the server is
    /// still being asked.
    /// </summary>
    public ViewMode CurrentViewMode { get; private set; } = ViewMode.Manual;

    /// Unix seconds; 0 while the server has no copy of the settings.
    public long TransferLastUpdated { get; set; }
    public bool TransferAvailable { get; set; }

    /// <summary>
    /// Values below 1 give no text, so a missing copy does not appear as a date in 1970.
    /// </summary>
    public string LastUpdatedText => TransferLastUpdated < 1 ? ""
        : TimeUtil.FromUnixTime(TransferLastUpdated).ToString(BackupDateTimeFormat, CultureInfo.InvariantCulture);

    protected override void OnStarted() => Run(Open());

    IEnumerator Open()
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips)) yield return RequestMigrationData();
        // After a failed request the defaults, 0 and false, are still in place, and Manual opens.
        SetViewMode(IsValidMigrationData() ? ViewMode.Registered : ViewMode.Manual);
    }

    IEnumerator RequestMigrationData()
    {
        var transfers = new TransfersTask();
        // The stories list the settings that move to the new device.
        yield return NetworkManager.I.RequestSerialAsync(new(transfers, new StoriesTask())
        {
            OnSuccess = () =>
            {
                Log.Info("The way to move house is here");
                if (transfers.Answer?.transfer is { } transfer) (TransferLastUpdated, TransferAvailable) = (transfer.lastUpdatedAt, transfer.available);
            },
            OnError = _ => Log.Error("Nobody knows how to move house"),
        });
    }

    /// <summary>
    /// Both are needed: an available transfer with the time 0 has no copy yet and opens Manual.
    /// </summary>
    bool IsValidMigrationData() => TransferAvailable && TransferLastUpdated > 0;

    public void SetViewMode(ViewMode next)
    {
        CurrentViewMode = next;
        Component page = next switch
        {
            ViewMode.CodeAuth => codeAuthView,
            ViewMode.Manual => manualView,
            ViewMode.Complete => completeView,
            ViewMode.Registered => registeredView,
            _ => inputView,
        };
        // A new page must be added to this array as well, or it would not be switched on and off.
        foreach (Component view in (Component[])[inputView, codeAuthView, manualView, completeView, registeredView]) view.Object.Active = view == page;
        ((IModelChangeIssueComponent)page).OnModeEnter();
    }
}
