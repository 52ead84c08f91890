namespace Quorvin.Dialog;

/// The team has become strong, and a keepsake waits for a day.
public sealed class IndividualTimingSaleDialog : DialogBase<IndividualTimingSaleDialog, IndividualTimingSaleDialog.Argument, bool>
{
    const int PersonalCategory = 5;

    public sealed record Argument(string ImagePath, int Price);

    [Layout] readonly Image banner = null!, grade = null!;
    [Layout] readonly Text priceText = null!, durationText = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        okButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(null, PersonalCategory, OnBackEvent));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        banner.Picture = IconAtlasManager.I.GetItemIcon(argument.ImagePath);
        priceText.Value = argument.Price == 0 ? Localize.I.Get("ShopFree") : Localize.I.Format("IndividualTimingSalePrice", argument.Price);
        durationText.Value = Localize.I.Format("IndividualTimingSaleDuration", SharedConstants.I.individualSale.displayTerm);
        int points = Player.Team.Data?.order?.CreateMyOrder().TeamGradePoint ?? 0;
        grade.Picture = IconAtlasManager.I.GetTeamRankIcon(Master.TeamGradeScore.GetTeamGrade(points));
    }
}
