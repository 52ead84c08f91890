/*
 * Shows the picture and words of the winning side and hides the other picture. The button and the
 * back event share one handler, so either way the dialog closes with true and the caller can go
 * on.
 */
namespace Quorvin.Dialog;

/// Announces the winning side: true for red. A press leads on.
public sealed class TeamContestAggregateResultDialog : DialogBase<TeamContestAggregateResultDialog, bool, bool>
{
    [Layout] readonly SceneObject redWins = null!, whiteWins = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly Button tapButton = null!;

    public override void Load() => tapButton.OnOneClick(OnBackEvent);

    public override void Show(bool winTeamIsRed)
    {
        (redWins.Active, whiteWins.Active) = (winTeamIsRed, !winTeamIsRed);
        words.Value = Localize.I.Get(winTeamIsRed ? "TeamContestRedWins" : "TeamContestWhiteWins");
    }

    protected override void OnBackEvent() => Close(true);
}
