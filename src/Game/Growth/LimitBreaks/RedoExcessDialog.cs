/*
 * Lets the player place a girl's limit breaks again from zero and pays for it from the club
 * budget. Each press raises OnChanged, and UpdateUi then works out the cost, the preview and
 * whether submitting is possible. SubmitRedo checks the same condition again before it sends the
 * request.
 */
namespace Quorvin.GUI;

/// Places all limit breaks of a girl again, for club budget.
public sealed class RedoExcessDialog : DialogBase<RedoExcessDialog, RedoExcessConfirmDialog.Argument>
{
    [Layout] readonly StatusChanges statuses = null!;
    [Layout] readonly Button clearButton = null!, submitButton = null!, cancelButton = null!;
    [Layout] readonly Text infoText = null!, countText = null!, clubBudgetText = null!;
    [Layout] readonly ExcessConfirmDialogButtons confirmButtons = null!;

    RedoExcessConfirmDialog.Argument? arg;

    Excesses Selected => confirmButtons.Selected;
    int Missing => confirmButtons.Missing;
    /// <summary>
    /// Grows with the difference from the present placement: a base cost of 1,000 and a difference
    /// of 2 make 2,000. Needs arg, so Show must have run.
    /// </summary>
    ulong Cost => (ulong)(arg!.BaseCharacter.GetRedoExcessBaseCost() * Selected.GetDifference(arg.Excesses));
    /// <summary>
    /// Without a loaded user the comparison with null is false, so nothing can be paid.
    /// </summary>
    bool CanPay => Player.User.User?.clubBudget >= Cost;
    bool CanSubmit => Missing == 0 && !Selected.IsEqual(arg!.Excesses) && CanPay;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        clearButton.OnOneClick(confirmButtons.Clear);
        submitButton.OnOneClick(SubmitRedo);
        confirmButtons.OnChanged += UpdateUi;
    }

    public override void Show(RedoExcessConfirmDialog.Argument argument)
    {
        arg = argument;
        // The total stays what she already has, so breaks can move but none are gained or lost.
        confirmButtons.Count = argument.Excesses.Count();
        confirmButtons.ShowButtons(argument.BaseCharacter, Rect);
        // Also draws the dialog, since it raises OnChanged; arg and Count must be set by then.
        confirmButtons.Clear();
    }

    void UpdateUi()
    {
        if (arg is not { } argument) return;
        submitButton.OpenUnless(CanSubmit ? null : Missing > 0 ? "RedoExcessCount" : CanPay ? "NothingChangedYet" : "ClubBudgetShort", Missing);
        infoText.Value = Localize.I.Format("RedoExcessCount", Missing) + (Selected.IsEqual(argument.Excesses) ? Localize.I.Get("RedoExcessEqual") : "");
        countText.Value = Localize.I.Format("LevelUpCurrentExceedCount", Selected.Show());
        clubBudgetText.Value = $"{Cost:N0}";
        clubBudgetText.Color = Theme.Color(CanPay ? "ink.text" : "danger.text");
        statuses.Show(argument.With(argument.Excesses), argument.With(Selected));
        confirmButtons.ShowRedoSteps(argument.Excesses);
    }

    void SubmitRedo()
    {
        if (!CanSubmit) return;
        var (argument, chosen) = (arg!, Selected);
        NetworkManager.I.Connect(new(new CharactersRedoExcessTask(argument.BaseCharacter.id, chosen, Cost))
        {
            OnSuccess = () =>
            {
                Close();
                argument.OnSubmittedCallback?.Invoke();
                RedoExcessConfirmDialog.Open(new(argument.BaseCharacter, chosen) { Submitted = true });
            },
        });
    }
}
