namespace Quorvin.Scene;

/// Lets the player decide which statuses the new limit breaks raise.
public sealed class ExcessConfirmDialog : DialogBase<ExcessConfirmDialog, ExcessConfirmDialog.Argument>
{
    /// <param name="After">She after the training, without them.</param>
    /// <param name="Warning">What else the cards take along that are used up for them.</param>
    public sealed record Argument(Character Before, Character After, int ExcessCardCount, string Warning, Action<Dictionary<string, int>> Start);

    [Layout] readonly Button okButton = null!, cancelButton = null!, clearButton = null!, autoButton = null!;
    [Layout] readonly Text description = null!, excessCount = null!, warning = null!;
    [Layout] readonly StatusChanges resultStatuses = null!;
    [Layout] readonly ExcessConfirmDialogButtons editing = null!;

    Argument? props;

    int Missing => props!.ExcessCardCount - editing.Selected.Count();

    public override void Load()
    {
        okButton.OnOneClick(Submit);
        cancelButton.OnOneClick(Close);
        clearButton.OnOneClick(editing.Clear);
        autoButton.OnOneClick(PlaceRest);
        editing.OnChanged += UpdateUi;
    }

    public override void Show(Argument argument)
    {
        props = argument;
        warning.Value = argument.Warning;
        editing.IsSingle = argument.ExcessCardCount == 1;
        clearButton.Object.Active = autoButton.Object.Active = !editing.IsSingle;
        editing.ShowButtons(argument.Before, Rect);
        editing.Clear();
        PlaceRest();
    }

    void UpdateUi()
    {
        if (props is not { } argument) return;
        var after = With(argument, editing.Selected);
        resultStatuses.Show(argument.Before, after);
        okButton.OpenUnless(Missing == 0 ? null : "LevelUpCanExceedCount", Missing);
        description.Value = editing.IsSingle ? Localize.I.Get("LevelUpExceedOne")
            : Missing > 0 ? Localize.I.Format("LevelUpCanExceedCount", Missing) : Localize.I.Get("LevelUpExceedChosen");
        excessCount.Value = Localize.I.Format("LevelUpCurrentExceedCount", after.Excesses.Show());
        editing.ShowSteps(argument.Before.Excesses, canSelect: Missing > 0);
        autoButton.Interactable = Missing > 0;
    }

    static Character With(Argument argument, Excesses added)
    {
        var after = argument.After.DeepCopy();
        (after.id, after.excesses) = (argument.After.id, argument.Before.Excesses + added);
        after.RefreshStatus();
        return after;
    }

    /// Each where it makes her strongest.
    void PlaceRest()
    {
        while (Missing > 0 && editing.NextSteps.MaxBy(step => With(props!, step).Evaluation.EvaluationScoreRaw) is { } best) editing.Select(best);
    }

    void Submit()
    {
        if (Missing != 0) return;
        Close();
        props!.Start(editing.Selected.ToParam());
    }
}
