/*
 * Closes with the number of the log that the player picks, or with null on cancel or back. Show
 * fills the slots and the result of the last run. The choice itself is kept by
 * SuccessLogChoiceController, which the dialog watches to open the submit button and reads again
 * when the player confirms.
 */
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// Chooses the log that is replaced by the last run. Null for none.
public sealed class SuccessLogSaveDialog : DialogBase<SuccessLogSaveDialog, StorySession, int?>
{
    [Layout] readonly SuccessLogChoiceController logs = null!;
    [Layout] readonly ExchangeResourcePart resourcePart = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    public override void Load()
    {
        submitButton.OnOneClick(CloseAfterConfirm);
        cancelButton.OnOneClick(OnBackEvent);
        Watch(() => logs.SelectedLogIndex, chosen => submitButton.OpenUnless(chosen != null ? null : "NothingChosenYet"));
    }

    protected override void OnBackEvent() => Close(null);

    public override void Show(StorySession session)
    {
        logs.CreateLogItems(session.Story);
        resourcePart.SetResource(new(session.FinalScore.CardScore, session.FinalScore.BondsEvidence));
    }

    /// <summary>
    /// A no is filtered out, which leaves this dialog open with the choice unchanged.
    /// </summary>
    void CloseAfterConfirm() => OkCancelDialog.ShowYesNoDialog(Localize.I.Get("SuccessLogOverWriteTitle"), Localize.I.Get("SuccessLogOverWriteDescription"))
        .Where(yes => yes).Subscribe(_ => Close(logs.SelectedLogIndex));
}
