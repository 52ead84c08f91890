namespace Quorvin.Dialog;

/// Asks whether the school really wants to join that side. True for red.
public sealed class TeamContestEntryDialog : DialogBase<TeamContestEntryDialog, bool, bool>
{
    [Layout] readonly Text titleText = null!;
    [Layout] readonly SceneObject redIcon = null!, whiteIcon = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    public override void Load()
    {
        okButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(OnBackEvent);
    }

    public override void Show(bool red)
    {
        titleText.Value = Localize.I.Get(red ? "TeamContestJoinRed" : "TeamContestJoinWhite");
        (redIcon.Active, whiteIcon.Active) = (red, !red);
    }

    protected override void OnBackEvent() => Close(false);
}
