/*
 * Previews what new limit breaks do to a girl's values and hands the chosen distribution to the
 * caller. Show sets up the buttons and has them propose a distribution; each change there raises
 * OnChanged, and UpdateUi redraws the preview. Submit closes the dialog and passes the choice to
 * Start.
 */
namespace Quorvin.Scene;

/// Lets the player choose which values the new limit breaks raise.
public sealed class ExcessConfirmDialog : DialogBase<ExcessConfirmDialog, ExcessConfirmDialog.Argument>
{
    /// <param name="After">The girl after the training, without the limit breaks.</param>
    /// <param name="Warning">Other losses that come with the materials.</param>
    public sealed record Argument(Character Before, Character After, int ExcessCardCount, string Warning, Action<Dictionary<string, int>> Start);

    [Layout] readonly Button okButton = null!, cancelButton = null!, clearButton = null!;
    [Layout] readonly Text description = null!, excessCount = null!, warning = null!;
    [Layout] readonly StatusChanges resultStatuses = null!;
    [Layout] readonly ExcessConfirmDialogButtons editing = null!;

    Argument? props;

    public override void Load()
    {
        okButton.OnOneClick(Submit);
        cancelButton.OnOneClick(Close);
        clearButton.OnOneClick(editing.Clear);
        editing.OnChanged += UpdateUi;
    }

    public override void Show(Argument argument)
    {
        props = argument;
        warning.Value = argument.Warning;
        editing.Count = argument.ExcessCardCount;
        editing.ShowButtons(argument.Before, Rect);
        // Comes last, because the proposal fills up to Count and uses only buttons that
        // ShowButtons has left visible. It places breaks one at a time, and UpdateUi runs after
        // each, which updates the buttons that are still open.
        editing.Propose(added => With(argument, added).Evaluation.EvaluationScoreRaw);
    }

    void UpdateUi()
    {
        if (props is not { } argument) return;
        int missing = editing.Missing;
        var after = With(argument, editing.Selected);
        resultStatuses.Show(argument.Before, after);
        okButton.OpenUnless(missing == 0 ? null : "LevelUpCanExceedCount", missing);
        description.Value = Localize.I.Format(missing > 0 ? "LevelUpCanExceedCount" : "LevelUpExceed", missing > 0 ? missing : editing.Count);
        excessCount.Value = Localize.I.Format("LevelUpCurrentExceedCount", after.Excesses.Show());
        editing.ShowSteps(argument.Before.Excesses);
    }

    static Character With(Argument argument, Excesses added)
    {
        // A copy, so that After stays unchanged however many distributions are tried. The new
        // breaks are added to those she had before the training.
        var after = argument.After.DeepCopy();
        (after.id, after.excesses) = (argument.After.id, argument.Before.Excesses + added);
        after.RefreshStatus();
        return after;
    }

    void Submit()
    {
        if (editing.Missing != 0) return;
        Close();
        props!.Start(editing.Selected.ToParam());
    }
}
