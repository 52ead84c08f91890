/*
 * Shows one drill and closes with a state that tells the caller whether it was merely left,
 * cancelled or finished. Show has to run before a button is pressed: the handlers are wired once
 * in OnCreated, but read Model only at the press, so they act on the drill shown last. Cancelling
 * and finishing both ask first, and a refusal leaves the view open.
 */
namespace Quorvin.Scene.Drill;

/// A running drill, with its members and its progress.
public sealed class InDrillView : DrillPanel<InDrillView.InDrillViewNextState>
{
    public enum InDrillViewNextState { DoNothing, Cancel, Finish }

    [Layout] readonly DrillMenuRarityView drillMenuRarityView = null!;
    [Layout] readonly DrillCharacterRow members = null!;
    [Layout] readonly DrillProgressBar remainTimeProgressBar = null!;
    [Layout] readonly DrillCharacterListView drillCharacterListView = null!;
    [Layout] readonly Button closeButton = null!, drillCancelButton = null!, drillFinishButton = null!, drillViewCharacterButton = null!;

    DrillField Model { get; set; } = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        drillViewCharacterButton.OnOneClick(() => drillCharacterListView.Show(Model.drill!));
        drillCancelButton.OnOneClick(CancelDrill);
        drillFinishButton.OnOneClick(() => DrillFinishConfirmDialog.Confirm(Model.drillFieldId, ends =>
        {
            if (ends) Close(InDrillViewNextState.Finish);
        }));
    }

    public override void Back() => Close(InDrillViewNextState.DoNothing);

    public void Show(int drillFieldId, Action<InDrillViewNextState> then)
    {
        Open(then);
        Model = Player.Drill.Get(drillFieldId)!;
        var drill = Model.drill!;
        drillMenuRarityView.SetDrill(Model);
        var shown = drill.GetDisplayCharacter(reset: false);
        // The second argument names the first and last character shown, so with three it holds the
        // ids of the first and third. A single character would be paired with itself, hence the
        // empty list.
        members.Show([.. shown], Player.User.CanPlayBuddy && shown.Count > 1 ? [shown[0].CharacterProfileId, shown[^1].CharacterProfileId] : [],
            drill.DrillMaster);
        drillViewCharacterButton.Object.Active = Model.NumberOfParticipants > 2;
        ShowWayOut();
        // The bar gets the same method, so it can swap the two buttons while the view stays open.
        remainTimeProgressBar.SetDrill(drillFieldId, ShowWayOut);
    }

    /// <summary>
    /// Reads Finished anew at each call and shows exactly one of the two buttons.
    /// </summary>
    void ShowWayOut() => (drillFinishButton.Object.Active, drillCancelButton.Object.Active) = (Model.drill!.Finished, !Model.drill.Finished);

    void CancelDrill() => OkCancelDialog.Ask(DrillFieldView.Question("DrillCancelConfirm"), agreed =>
    {
        // While the question was open, the drill may have reached the point where it brings something.
        if (!agreed || Model.drill is not { Started: true, Finished: false }) return;
        // Set before the request goes out, so the cache is filled whether or not the cancellation
        // succeeds.
        Screen.FieldView.SetDrillCharactersCache(Model.drillFieldId, Model.drill);
        // Only a successful answer closes the view from here.
        NetworkManager.I.Connect(new(new DrillCancelTask(Model.drillFieldId)) { OnSuccess = () => Close(InDrillViewNextState.Cancel) });
    });
}
