namespace Quorvin.Dialog;

/// Asks the player to confirm the side that she joins. True for red.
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
