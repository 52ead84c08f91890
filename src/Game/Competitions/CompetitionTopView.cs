/*
 * Fills the tournament's tab from the player's tournament data. Show sets the title, calls
 * SetContent and, if there is no tournament at all, puts a dialog on top that leads back to the
 * steps. SetContent asks the server for nothing, so it can be called alone to redraw the tab after
 * the data has changed.
 */
using Quorvin.Scene.Stair;

namespace Quorvin.Scene.Competition;

/// The tournament's tab on the steps, with this month's tournament and the last one.
public sealed class CompetitionTopView : Component, IModeView
{
    [Layout] readonly StatusDisplayWithButton lastCompetitionStatusDisplay = null!, currentCompetitionStatusDisplay = null!;
    [Layout] readonly Button hallOfFameButton = null!, announcementButton = null!;
    [Layout] readonly SceneObject announcementObject = null!;

    protected override void OnCreated()
    {
        hallOfFameButton.OnOneClick(() => CompetitionHallOfFameDialog.Open());
        announcementButton.OnOneClick(() => AnnouncementScene.ChangeScene(new() { showAfterAuthContent = true }, SceneOption.Additive));
    }

    public void Show(Context context)
    {
        CommonHeader.CurrentHeader?.SetTitle("CompetitionCup");
        SetContent();
        // The dialog has a single button, and its answer isn't looked at: closing it leaves the
        // tab.
        if (!Player.Competition.CompetitionExist) OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("CompetitionCup"),
            description = Localize.I.Get("CompetitionClosedBody"),
            okButton = OkCancelDialog.ButtonParameter.Close(),
            cancelButton = null,
        }, _ => OrivelleStairTopSceneProxy.ChangeScene());
    }

    public void SetContent()
    {
        // Either can be missing. The hall of fame is offered only together with a last tournament,
        // and the announcement takes the place of a missing current one.
        var (last, current) = (Player.Competition.LastCompetition, Player.Competition.CurrentCompetition);
        lastCompetitionStatusDisplay.Object.Active = hallOfFameButton.Object.Active = last != null;
        if (last != null) lastCompetitionStatusDisplay.SetStatus(last);
        // Follows SetStatus, so that the icon stays hidden whatever the status has set while the
        // reward can still be received.
        if (last is { CanReceiveResultReward: true }) lastCompetitionStatusDisplay.HideIcon();
        (currentCompetitionStatusDisplay.Object.Active, announcementObject.Active) = (current != null, current == null);
        if (current != null) currentCompetitionStatusDisplay.SetStatus(current);
    }
}
