/*
 * Shows the banner, the duration and the player's team grade. Cancel and back close it at once; OK
 * opens the keepsake corner at the personal category.
 */
namespace Quorvin.Dialog;

/// Announces a keepsake for a stronger team, which is available for one day.
public sealed class IndividualTimingSaleDialog : DialogBase<IndividualTimingSaleDialog, string, bool>
{
    const int PersonalCategory = 5;

    [Layout] readonly Image banner = null!, grade = null!;
    [Layout] readonly Text durationText = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        // The callback closes this dialog only after the corner has been closed and the player's
        // items have been reloaded.
        okButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(null, PersonalCategory, OnBackEvent));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(string picture)
    {
        banner.Picture = IconAtlasManager.I.GetItemIcon(picture);
        durationText.Value = Localize.I.Format("IndividualTimingSaleDuration", SharedConstants.I.individualSale.displayTerm);
        // A team without grade points is shown with the grade for 0 points.
        int points = Player.Team.GradePoint ?? 0;
        grade.Picture = IconAtlasManager.I.GetTeamRankIcon(Master.TeamGradeScore.GetTeamGrade(points));
    }
}
