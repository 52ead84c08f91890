namespace Quorvin.Dialog;

/// What other opponents cost, and what there is.
public sealed class CompetitionRematchConfirmDialog : DialogBase<CompetitionRematchConfirmDialog, string, bool>
{
    [Layout] readonly Text userClubBudget = null!, requireClubBudget = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(string price) => (userClubBudget.Value, requireClubBudget.Value) = (Player.User.User?.ClubBudget ?? "", price);
}
