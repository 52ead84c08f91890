/*
 * Shows the log of the errand in progress and closes at once without one; going back hides the
 * view, whose Closed callback then closes the dialog.
 */
using Quorvin.Skit;

namespace Quorvin.Dialog;

/// The dialogs of the current errand.
public sealed class SkitLogDialog : DialogBase<SkitLogDialog>
{
    [Layout] readonly SkitLogView skitLogView = null!;

    public override void Load() => skitLogView.Closed = Close;

    public override void Show()
    {
        if (Player.Quest.InProgressQuest == null) Close();
        else skitLogView.ShowCurrent();
    }

    protected override void OnBackEvent() => skitLogView.Hide();
}
