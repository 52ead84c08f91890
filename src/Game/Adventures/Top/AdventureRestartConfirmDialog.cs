/*
 * Asks what to do with an unfinished journey and answers with a CloseType. It only reports the
 * choice, so the caller has to carry it out; the back key counts as Cancel, like the cancel
 * button.
 */
namespace Quorvin.Dialog;

/// A journey waits.
public sealed class AdventureRestartConfirmDialog : DialogBase<AdventureRestartConfirmDialog, int, AdventureRestartConfirmDialog.CloseType>
{
    public enum CloseType { Restart, DeletePlayingData, Cancel }

    [Layout] readonly Button restartButton = null!, deletePlayingDataButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        restartButton.OnOneClick(() => Close(CloseType.Restart));
        deletePlayingDataButton.OnOneClick(() => Close(CloseType.DeletePlayingData));
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(CloseType.Cancel);
}
