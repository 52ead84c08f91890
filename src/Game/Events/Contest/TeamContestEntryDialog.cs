namespace Quorvin.Dialog;

/// Asks whether the school really wants to join that side. True for red.
public sealed class TeamContestEntryDialog : QuestionDialog<TeamContestEntryDialog, bool>
{
    [Layout] readonly Text titleText = null!;
    [Layout] readonly SceneObject redIcon = null!, whiteIcon = null!;

    public override void Show(bool red)
    {
        titleText.Value = Localize.I.Get(red ? "TeamContestJoinRed" : "TeamContestJoinWhite");
        (redIcon.Active, whiteIcon.Active) = (red, !red);
    }
}
