namespace Quorvin.Dialog;

/// What other opponents cost, and what there is.
public sealed class CompetitionRematchConfirmDialog : QuestionDialog<CompetitionRematchConfirmDialog, string>
{
    [Layout] readonly Text userClubBudget = null!, requireClubBudget = null!;

    public override void Show(string price) => (userClubBudget.Value, requireClubBudget.Value) = (Player.User.User?.ClubBudget ?? "", price);
}
